import { soldBy } from '../cart/soldBy';
import type { Store } from '../openStore';
import type { Order } from './types';

/** Puts back what somebody has bought, so that it can be bought again. */
export function returnToShelf({ cart }: Order, { assortments }: Store): void {
  const { shelf } = assortments[cart.salesChannel];
  for (const { seller, sku, quantity } of cart.lines) {
    soldBy(seller, sku, shelf)!.sku.offer.stock += quantity;
  }
}
