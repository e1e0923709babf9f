import type { CartItem } from '../types';

type Line = Pick<CartItem, 'id' | 'quantity' | 'isGift'>;

/**
 * Lines of one SKU as a single one with all units, but for gifts, which stand apart: an offer can have made several of
 * them, or a service.
 */
export function joinSkus<Joined extends Line>(lines: Joined[]): Joined[] {
  const joined = new Map<string, Joined>();
  for (const line of lines) {
    const key = line.isGift ? `gift ${line.id}` : line.id;
    const known = joined.get(key);
    const quantity = Number(line.quantity) + Number(known?.quantity ?? 0);
    joined.set(key, { ...line, ...known, quantity });
  }
  return [...joined.values()];
}

/** How many units of a SKU were chosen. */
export const unitsOfSku = (lines: Line[], sku: string): number =>
  lines.reduce((sum, { id, isGift, quantity }) => sum + (id === sku && !isGift ? quantity : 0), 0);
