import { sellerId } from '../catalog/sellerId';
import type { Order } from '../customers/types';
import { colombianTime, fromColombianTime } from './colombianTime';

const minute = 60_000;

export const isExpress = ({ cart }: Order): boolean => cart.salesChannel === '5';

export const isPartners = ({ seller }: Order): boolean => seller.id !== sellerId;

/**
 * Between which moments an order comes. The express store needs 15 minutes. The main one comes on the next morning, and
 * a partner on the one after, between eight and twelve.
 */
export function planDelivery(order: Order): { start: Date; end: Date; days: number } {
  const days = isPartners(order) ? 2 : 1;
  const start = order.comes ?? (isExpress(order) ? order.date : morningAfter(order.date, days));
  const end = new Date(start.getTime() + (isExpress(order) ? 15 : 240) * minute);
  return { start, end, days };
}

function morningAfter(date: Date, days: number): Date {
  const morning = colombianTime(date);
  morning.setUTCHours(24 * days + 8, 0, 0, 0);
  return fromColombianTime(morning);
}
