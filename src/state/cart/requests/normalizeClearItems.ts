import type { CartItem, ItemInput } from '../types';

/** The changes that remove these lines from their cart. */
export const normalizeClearItems = (lines: CartItem[]): ItemInput[] =>
  lines.map(({ id, price, seller = 1, uniqueId }) => ({
    id: price?.itemId ?? id,
    quantity: 0,
    seller: price?.sellerId ?? seller,
    uniqueId,
  }));
