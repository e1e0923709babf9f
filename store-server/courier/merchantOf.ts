import { sellerId } from '../catalog/sellerId';
import type { Order } from '../customers/types';
import { isExpress } from './planDelivery';

/** Who brings an order: a shop of the chain, the express store, or a partner. */
export function merchantOf(order: Order): string {
  if (order.seller.id !== sellerId) return order.seller.id;
  return isExpress(order) ? 'norvantaswl1013vrumo' : 'norvantaswl1013';
}
