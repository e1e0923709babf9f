import { takeTurns } from '@/device/takeTurns';

import type { PlacedOrder } from '../types';
import { logPurchaseEvent } from './purchaseEvents';
import { isPurchaseAwaited, notePurchaseReported } from './purchaseFlag';
import type { useLogFirstPurchase } from './useLogFirstPurchase';

/** The screen can read one purchase twice at the same time, and would report it twice. */
const inTurn = takeTurns();

/**
 * Reports a purchase once, however often its orders are read. If it isn't known whether it is the customer's first one,
 * the next reading tries again.
 */
export const recordPurchase = (
  orders: PlacedOrder[],
  { numberOrders, logFirstPurchaseEvent }: ReturnType<typeof useLogFirstPurchase>,
): Promise<void> =>
  inTurn(async () => {
    const [orderGroup] = orders[0]?.orderId.split('-') ?? [];
    if (!orderGroup || !(await isPurchaseAwaited(orderGroup))) return;
    const before = await numberOrders(orders);
    if (before === undefined) return;
    await notePurchaseReported(orderGroup);
    if (before > 0) logPurchaseEvent({ ProductSearch: orders });
    else logFirstPurchaseEvent(orders);
  });
