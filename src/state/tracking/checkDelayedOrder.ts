import type { DeliveryWindow } from '../orders/StoreOrderRecord';
import { readTime } from '../orders/times';

/** Whether an order's delivery window has passed. An order without one is never late. */
export function checkDelayedOrder(window?: DeliveryWindow | null): boolean {
  const end = readTime(window?.endDateUtc?.replace(/(\+00:00|Z)$/, '-05:00'));
  return end !== undefined && new Date() > end;
}
