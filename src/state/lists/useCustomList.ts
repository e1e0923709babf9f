import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { CompiledHooks } from '@/framework/documents';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { showToastSuccess } from '@/framework/toasts/showToastSuccess';
import { refuse } from '@/framework/toasts/topToasts';

import { lookUpSkus, type SkuFinding } from '../catalog/lookUpSkus';
import type { NormalizedProduct } from '../catalog/types';
import { loadLists } from './customLists';
import { loadItems } from './savedItems';
import { useListHooks } from './useListHooks';

/** What there is to show of the customer's lists. It is "empty" only when the platform has said so. */
type ListsState = 'failure' | 'waiting' | 'empty' | 'filled';

/**
 * All lists of the customer, read whenever the screen comes to the front, and when the customer comes back to it after
 * long. `context` is the hook that reads documents.
 */
export function useCustomList(context?: string) {
  const hooks = useListHooks(context);
  const { StateMachine } = useCommons();
  const isFocused = useIsFocused();
  const lists = StateMachine.getData('customList')?.context.lists ?? [];

  const [attempt, setAttempt] = useState(1);
  const [wasRead, setWasRead] = useState(false);
  const [isOutdated, setIsOutdated] = useState(false);
  const read = useEffectEvent(() => loadLists(hooks));
  useEffect(() => {
    if (!isFocused) return;
    let isWanted = true;
    read().then(({ came }) => {
      if (!isWanted) return;
      if (came === 'answer') setWasRead(true);
      else setIsOutdated(true);
    });
    return () => {
      isWanted = false;
      setIsOutdated(false);
    };
  }, [isFocused, attempt]);

  // Another phone may have changed them while this one lay in a pocket. The cards then read what is in theirs.
  useRenewal(async () => {
    const { came } = await loadLists(hooks);
    return came === 'answer' ? () => setAttempt((count) => count + 1) : undefined;
  });

  let state: ListsState = 'filled';
  if (lists.length === 0) state = wasRead ? 'empty' : isOutdated ? 'failure' : 'waiting';

  return {
    state,
    /** The newest first. Two can have the same name. */
    lists,
    /** Whether what is shown is what was known before, because something couldn't be read. */
    isOutdated,
    retry: () => setAttempt(attempt + 1),
    /** What the cards of the lists need to read what is in them, as often as the lists are read. */
    cardReading: { hooks, attempt, onFailure: () => setIsOutdated(true) },
    handleAddToCart: (listId: string) => readProducts(hooks, listId),
  };
}

/** What the customer's store sells of a list. Gives nothing for an empty one, or when a part of it can't be read. */
async function readProducts(
  hooks: CompiledHooks,
  listId: string,
): Promise<NormalizedProduct[] | undefined> {
  const items = await loadItems(hooks, listId);
  const saved = items.came === 'answer' ? items.answer : [];
  const skuIds = [...new Set(saved.map(({ skuId }) => skuId))];
  const answers = await Promise.all(lookUpSkus(hooks, skuIds));
  const findings: Record<string, SkuFinding> = Object.assign({}, ...answers);
  const found = skuIds.map((id) => findings[id]);

  if (items.came !== 'answer' || found.includes('failed')) refuse('No pudimos cargar tu lista');
  else if (found.length > 0) return found.filter((product) => typeof product === 'object');
  else showToastSuccess({ text2: 'No tienes productos en esta lista!' });
  return undefined;
}
