import type { ShelfItem } from '../catalog/types';

/** How many units one cart may hold of a SKU right now. Carts reserve nothing. */
export function unitsToBuy({ product, sku }: ShelfItem): number {
  const limit = product.properties.find(({ name }) => name === 'Maximum_units_to_sell');
  return Math.min(sku.offer.stock, Number(limit?.values[0] ?? Infinity));
}
