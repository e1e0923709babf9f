import { useMemo } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import type { CompiledHooks } from '@/framework/documents';
import { useWhileSeen } from '@/framework/navigation/useWhileSeen';

import { readShopper } from '../recommendations/readShopper';
import { isExpressOffered } from '../store/admitToExpress';
import { useSalesPlace } from '../store/useSalesPlace';
import { findSkus, findSkusSoldIn } from './catalogRequests';
import type { NormalizedProduct } from './types';
import { useOfEach } from './useOfEach';

export interface SoughtSku {
  skuId: string;
  /** What came of the search: nothing while it is under way. The store may not sell it. */
  found?: NormalizedProduct | 'unsold' | 'failed';
  /** The express store sells it too, or may still say so. */
  mayBeExpress: boolean;
}

/** How many the platform looks up at a time. */
const batch = 10;

/**
 * These SKUs as the customer's store sells them now, each as soon as it has come. When the list grows, only what is
 * new in it is asked for.
 */
export function useSkus(hooks: CompiledHooks, skuIds: string[]) {
  const place = useWhileSeen(useSalesPlace());
  const { isExpress, expressChannel } = readShopper(useCommons().StateMachine);
  const channel = isExpress || !isExpressOffered() ? undefined : expressChannel;

  const goods = useOfEach<SoughtSku['found']>(skuIds, place, (ids) =>
    Array.from({ length: Math.ceil(ids.length / batch) }, async (_, part) => {
      const asked = ids.slice(part * batch, (part + 1) * batch);
      const reply = await findSkus(hooks, asked);
      const found = reply.came === 'answer' ? reply.answer : undefined;
      const whatCameOf = (sku: string): SoughtSku['found'] =>
        found ? (found.find(({ id }) => id === sku) ?? 'unsold') : 'failed';
      return Object.fromEntries(asked.map((id) => [id, whatCameOf(id)]));
    }),
  );
  const marks = useOfEach<boolean>(channel ? skuIds : [], `${place}${channel}`, (ids) => [
    findSkusSoldIn(hooks, channel!, ids).then((reply) => {
      const sold = reply.came === 'answer' ? reply.answer : undefined;
      return Object.fromEntries(ids.map((id) => [id, !!sold?.has(id)]));
    }),
  ]);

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
    /** Asks again for those that couldn't be asked for. */
    retry: () =>
      goods.askAgain(skus.filter(({ found }) => found === 'failed').map(({ skuId }) => skuId)),
  };
}
