import { offersOf } from '../catalog/offersOf';
import type { Shelf, ShelfItem } from '../catalog/types';

/** A SKU at the offer of one of its sellers. */
export function soldBy(seller: string, sku: string, shelf: Shelf): ShelfItem | undefined {
  const item = shelf.get(sku);
  const sold = item && offersOf(item.sku).find(({ sellerId }) => sellerId === seller);
  return sold && { ...item, sku: { ...item.sku, offer: sold.offer } };
}
