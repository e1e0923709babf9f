import { useMemo } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { CompiledHooks } from '@/framework/documents';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { useWhileSeen } from '@/framework/navigation/useWhileSeen';
import { inParts } from '@/framework/utilities/inParts';

import { readShopper } from '../recommendations/readShopper';
import { isExpressOffered } from '../store/admitToExpress';
import { useSalesPlace } from '../store/useSalesPlace';
import { findSkusSoldIn } from './catalogRequests';
import { batch, lookUpSkus, mostFound, type SkuFinding } from './lookUpSkus';
import { useOfEach } from './useOfEach';

export interface SoughtSku {
  skuId: string;
  /** Nothing while it is being looked up. */
  found?: SkuFinding;
  /** The express store sells it too, or may still say so. */
  mayBeExpress: boolean;
}

/**
 * These SKUs as the customer's store sells them now, each as soon as it has come. When the list grows, only what is
 * new in it is asked for.
 */
export function useSkus(hooks: CompiledHooks, skuIds: string[]) {
  const place = useWhileSeen(useSalesPlace());
  const { isExpress, expressChannel } = readShopper(useCommons().StateMachine);
  const channel = isExpress || !isExpressOffered() ? undefined : expressChannel;

  // Asked for before the goods, and in larger parts: the first cards need this answer too.
  const marks = useOfEach<boolean>(channel ? skuIds : [], `${place}${channel}`, (ids) =>
    inParts(ids, mostFound).map(async (asked) => {
      const reply = await findSkusSoldIn(hooks, channel!, asked);
      const sold = reply.came === 'answer' ? reply.answer : undefined;
      return Object.fromEntries(asked.map((id) => [id, !!sold?.has(id)]));
    }),
  );
  const goods = useOfEach<SkuFinding>(skuIds, place, (ids) => lookUpSkus(hooks, ids));
  useRenewal(async () => {
    const newer: Record<string, SkuFinding> = {};
    // One part after the other: a phone that wakes up has other things to ask for too.
    for (const part of inParts(skuIds, batch)) {
      Object.assign(newer, await lookUpSkus(hooks, part)[0]);
    }
    return Object.values(newer).includes('failed') ? undefined : () => goods.put(newer);
  });

  const skus = useMemo(
    () =>
      skuIds.map((skuId): SoughtSku => {
        const found = goods.values[skuId];
        const isVrumo = marks.values[skuId];
        return {
          skuId,
          found: isVrumo && typeof found === 'object' ? { ...found, isVrumo } : found,
          mayBeExpress: !!channel && isVrumo !== false,
        };
      }),
    [skuIds, goods.values, marks.values, channel],
  );
  return {
    skus,
    /** Looks up again what couldn't be looked up. */
    retry: () =>
      goods.askAgain(skus.filter(({ found }) => found === 'failed').map(({ skuId }) => skuId)),
  };
}
