import type { Line } from '../cart/types';
import { sellerId } from '../catalog/sellerId';
import { isAppliance } from '../customers/isSentTo';
import type { Order } from '../customers/types';
import type { Store } from '../openStore';
import { colombianTime, fromColombianTime } from './colombianTime';

const minute = 60_000;
const day = 24 * 60 * minute;

export const isExpress = ({ cart }: Order): boolean => cart.salesChannel === '5';

export const isPartners = ({ seller }: Order): boolean => seller.id !== sellerId;

/** What of an order comes together, between which moments, and in how many days. */
export interface Part {
  lines: Line[];
  start: Date;
  end: Date;
  days: number;
}

/**
 * The parts in which an order comes, the first one first. The express store needs 15 minutes. The main one comes on the
 * next morning, and a partner on the one after, between eight and twelve. The main store's appliances come from
 * elsewhere, on the third morning.
 */
export function planDelivery(order: Order, { assortments }: Store): Part[] {
  const { date, comes, cart } = order;
  const { shelf } = assortments[cart.salesChannel];
  const daysOf = ({ sku }: Line) => {
    if (isExpress(order)) return 1;
    if (isPartners(order)) return 2;
    return isAppliance(shelf.get(sku)!.product) ? 3 : 1;
  };
  const waits = [...new Set(cart.lines.map(daysOf))].sort();
  return waits.map((days) => {
    const usual = isExpress(order) ? date : morningAfter(date, days);
    const start = comes ? new Date(comes.getTime() + (days - waits[0]!) * day) : usual;
    const end = new Date(start.getTime() + (isExpress(order) ? 15 : 240) * minute);
    return { lines: cart.lines.filter((line) => daysOf(line) === days), start, end, days };
  });
}

function morningAfter(date: Date, days: number): Date {
  const morning = colombianTime(date);
  morning.setUTCHours(24 * days + 8, 0, 0, 0);
  return fromColombianTime(morning);
}
