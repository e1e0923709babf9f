import type { CartItem, CartProduct } from '../types';
import { getProductMaxLimit } from './getProductMaxLimit';

/** Whether all lines of a SKU together pass its limit once the target has the new quantity. */
export function exceedsProductMaxLimit({
  items,
  targetItem,
  newQuantity,
}: {
  items: CartItem[];
  targetItem: CartProduct;
  newQuantity: number;
}): { exceeds: boolean; limitGlobal: number } {
  const lines = items.filter(({ id }) => id === targetItem.id);
  // A product from outside the cart has no line of its own: it changes the first bought one of its SKU.
  const target =
    lines.find(({ uniqueId }) => uniqueId === targetItem.uniqueId) ??
    lines.find(({ isGift }) => !isGift);
  const total = lines.reduce(
    (sum, line) => sum + (line === target ? newQuantity : line.quantity),
    0,
  );
  const limitGlobal = getProductMaxLimit(targetItem);
  return { exceeds: total > limitGlobal, limitGlobal };
}
