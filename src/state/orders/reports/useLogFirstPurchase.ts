import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';

import type { OrderSummary } from '../NormalizeOrders';
import type { PlacedOrder } from '../types';
import { logFirstPurchaseEvent } from './purchaseEvents';

/** Tells whether a purchase is the customer's first, with the hooks of a screen, and reports such a one. */
export const useLogFirstPurchase = (hooks: CompiledHooks) => ({
  /** How many orders the customer had before these. Nothing when the platform doesn't say. */
  async numberOrders(placed: PlacedOrder[]): Promise<number | undefined> {
    const reply = await askHookInTime<{ orders?: OrderSummary[] }>(hooks, 'useOrderSearch');
    if (reply.came !== 'answer') return undefined;
    const isNew = ({ id }: OrderSummary) => placed.some(({ orderId }) => orderId === id);
    return reply.answer.orders?.filter((order) => !isNew(order)).length;
  },
  logFirstPurchaseEvent,
});
