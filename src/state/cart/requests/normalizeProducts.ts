import type { CartProduct, ItemInput } from '../types';

/** Lines as the cart's mutations take them. */
export function normalizeProducts(lines: CartProduct[]): ItemInput[];
export function normalizeProducts(lines?: CartProduct[]): ItemInput[] | undefined;
export function normalizeProducts(lines?: CartProduct[]) {
  return lines?.map(({ id, price, quantity = 1, uniqueId = '' }) => ({
    id: price?.itemId ?? id,
    quantity,
    seller: price?.sellerId ?? 1,
    uniqueId,
  }));
}
