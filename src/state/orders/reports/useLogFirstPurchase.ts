import { useMemo } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { askHook } from '@/framework/requests/askHook';

import type { OrderSummary } from '../NormalizeOrders';
import type { PlacedOrder } from '../types';
import { logFirstPurchaseEvent } from './purchaseEvents';

/** What tells a customer's first purchase from later ones, with the hooks of a screen. */
export const useLogFirstPurchase = (hooks: CompiledHooks) =>
  useMemo(
    () => ({
      numberOrders: (placed: PlacedOrder[]) => numberOrders(hooks, placed),
      logFirstPurchaseEvent,
    }),
    [hooks],
  );

/** How many orders the customer had before these. Nothing when the platform doesn't say. */
async function numberOrders(hooks: CompiledHooks, placed: PlacedOrder[]) {
  const reply = await askHook<{ orders?: OrderSummary[] }>(hooks, 'useOrderSearch');
  if (reply.came !== 'answer') return undefined;
  const isNew = ({ id }: OrderSummary) => placed.some(({ orderId }) => orderId === id);
  return reply.answer.orders?.filter((order) => !isNew(order)).length;
}
