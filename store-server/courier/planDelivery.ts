import { sellerId } from '../catalog/sellerId';
import type { Order } from '../customers/types';

export const isExpress = ({ cart }: Order): boolean => cart.salesChannel === '5';

/**
 * Between which hours an order comes. The express store needs 15 minutes. The main one comes on the next morning, and
 * a partner on the one after, between eight and twelve: those hours are Colombia's, though the platform writes them as
 * if they were UTC.
 */
export function planDelivery(order: Order): { start: Date; end: Date; days: number } {
  const days = order.seller.id === sellerId ? 1 : 2;
  const start = new Date(order.date);
  const end = new Date(order.date);
  if (isExpress(order)) {
    end.setUTCMinutes(end.getUTCMinutes() + 15);
  } else {
    start.setUTCHours(24 * days + 8, 0, 0, 0);
    end.setUTCHours(24 * days + 12, 0, 0, 0);
  }
  return { start, end, days };
}
