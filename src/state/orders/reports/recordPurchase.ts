import { takeTurns } from '@/device/takeTurns';

import type { PlacedOrder } from '../types';
import { logPurchaseEvent } from './purchaseEvents';
import { isPurchaseAwaited, notePurchaseReported } from './purchaseFlag';
import type { useLogFirstPurchase } from './useLogFirstPurchase';

/** Two loads of one purchase can overlap. */
const inTurn = takeTurns();

/**
 * Reports a purchase, once however often its orders are read. While nobody says whether it is the customer's first, the
 * next reading is awaited.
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
