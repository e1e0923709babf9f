import type { Order } from '../customers/types';
import { isExpress, isPartners } from './planDelivery';

/** Who brings an order: a shop of the chain, the express store, or a partner. */
export function merchantOf(order: Order): string {
  if (isPartners(order)) return order.seller.id;
  return isExpress(order) ? 'norvantaswl1013vrumo' : 'norvantaswl1013';
}
