import { generateId } from '../rules/generateId';
import type { CartItem, CartLines, CartProduct } from '../types';
import { coveredBy } from './warrantiesOf';

const newId = () => `temp-${generateId()}`;

/**
 * The products as lines: one that the cart has already takes the id of its line, also while that line's
 * removal is on its way. Another one gets an id that serves until the platform has given one.
 */
export function placeProducts(
  products: CartProduct[],
  { items, queuedItems }: CartLines,
): CartItem[] {
  const find = (isWanted: (line: CartItem) => boolean) =>
    items.find(isWanted) ?? queuedItems.find(isWanted);
  const idBySku = new Map<string, string>();
  for (const { id, isWarranty } of products) {
    if (isWarranty || idBySku.has(id)) continue;
    const line = find((line) => line.id === id && !line.isWarranty && !line.isGift);
    idBySku.set(id, line?.uniqueId ?? newId());
  }

  return products.map((product) => {
    const quantity = product.quantity ?? 1;
    if (!product.isWarranty) return { ...product, quantity, uniqueId: idBySku.get(product.id)! };
    // Products can share the SKU of their warranty: the covered line tells these apart.
    const parentItemId =
      idBySku.get(String(product.parentItemId)) ??
      coveredBy(product, items)?.uniqueId ??
      product.parentItemId;
    const line = find(
      (line) => !!line.isWarranty && line.id === product.id && line.parentItemId === parentItemId,
    );
    return { ...product, quantity, parentItemId, uniqueId: line?.uniqueId ?? newId() };
  });
}
