import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { askOnce } from '@/framework/requests/askOnce';
import { answered, type Reply } from '@/framework/requests/Reply';
import { inParts } from '@/framework/utilities/inParts';

import { findSkus } from '../catalog/catalogRequests';
import { batch } from '../catalog/lookUpSkus';
import { useSalesPlace } from '../store/useSalesPlace';
import { loadItems, useSavedItems } from './savedItems';

export interface CardReading {
  hooks: CompiledHooks;
  /** The card reads again when this changes. */
  attempt: number;
  onFailure: () => void;
}

/**
 * How many products a list has, and the picture of the first one that the customer's store sells, or null. Both are
 * missing until they are known.
 */
export function useListCard(listId: string, { hooks, attempt, onFailure }: CardReading) {
  const isFocused = useIsFocused();
  const place = useSalesPlace();
  const items = useSavedItems((state) => state.known?.lists[listId]);
  const skuIds = useMemo(() => items && [...new Set(items.map(({ skuId }) => skuId))], [items]);

  const fail = useEffectEvent(onFailure);
  const read = useEffectEvent(() => loadItems(hooks, listId));
  useEffect(() => {
    if (!isFocused) return;
    let isWanted = true;
    read().then(({ came }) => isWanted && came !== 'answer' && fail());
    return () => void (isWanted = false);
  }, [isFocused, attempt, listId]);

  const [picture, setPicture] = useState<string | null>();
  const look = useEffectEvent(() =>
    findPicture(JSON.stringify([skuIds, place]), hooks, skuIds ?? []),
  );
  useEffect(() => {
    if (!isFocused || !skuIds) return;
    let isWanted = true;
    look().then((reply) => {
      if (!isWanted) return;
      if (reply.came === 'answer') setPicture(reply.answer);
      else fail();
    });
    return () => void (isWanted = false);
  }, [isFocused, attempt, skuIds, place]);

  return { count: skuIds?.length, picture };
}

/** Pictures are kept for a while: cards come and go when the customer scrolls. */
const findPicture = askOnce(
  async (_, hooks: CompiledHooks, skuIds: string[]): Promise<Reply<string | null>> => {
    for (const part of inParts(skuIds, batch)) {
      const reply = await findSkus(hooks, part);
      if (reply.came !== 'answer') return reply;
      const [first] = reply.answer;
      if (first) return answered(first.images?.[0]?.url ?? null);
    }
    return answered(null);
  },
  { minutes: 10 },
);
