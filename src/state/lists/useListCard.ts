import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { askOnce } from '@/framework/requests/askOnce';
import { answered } from '@/framework/requests/Reply';

import { findSkus } from '../catalog/catalogRequests';
import { useSalesPlace } from '../store/useSalesPlace';
import { loadItems, useSavedItems } from './savedItems';

export interface CardReading {
  hooks: CompiledHooks;
  /** The card reads again when this changes. */
  attempt: number;
  onFailure: () => void;
}

/** How many products a list has, and the picture of the first one or null. Both are missing until they are known. */
export function useListCard(listId: string, { hooks, attempt, onFailure }: CardReading) {
  const isFocused = useIsFocused();
  const place = useSalesPlace();
  const items = useSavedItems((state) => state.known?.lists[listId]);
  const skuIds = useMemo(() => items && [...new Set(items.map(({ skuId }) => skuId))], [items]);
  const first = skuIds?.slice(0, 10).join();

  const fail = useEffectEvent(onFailure);
  const read = useEffectEvent(() => loadItems(hooks, listId));
  useEffect(() => {
    if (!isFocused) return;
    let isWanted = true;
    read().then(({ came }) => isWanted && came !== 'answer' && fail());
    return () => void (isWanted = false);
  }, [isFocused, attempt, listId]);

  const [picture, setPicture] = useState<string | null>();
  const look = useEffectEvent((skus: string) =>
    findPicture(JSON.stringify([skus, place]), hooks, skus),
  );
  useEffect(() => {
    if (!isFocused || first === undefined) return;
    let isWanted = true;
    look(first).then((reply) => {
      if (!isWanted) return;
      if (reply.came === 'answer') setPicture(reply.answer);
      else fail();
    });
    return () => void (isWanted = false);
  }, [isFocused, attempt, first, place]);

  return { count: skuIds?.length, picture };
}

/** Pictures are kept for a while: cards come and go when the customer scrolls. */
const findPicture = askOnce(
  async (_, hooks: CompiledHooks, skuIds: string) => {
    const reply = await findSkus(hooks, skuIds ? skuIds.split(',') : []);
    return reply.came === 'answer' ? answered(reply.answer[0]?.images?.[0]?.url ?? null) : reply;
  },
  { minutes: 10 },
);
