import type { Cart, Line } from '../cart/types';
import { offersOf } from '../catalog/offersOf';
import type { Store } from '../openStore';
import type { Seller } from './types';

/**
 * What each seller has to bring of a cart. A warranty stands with what it covers, whoever sells that; what several
 * sellers' goods share is divided among them.
 */
export function splitBySeller(
  { lines, salesChannel }: Cart,
  { warranties, assortments }: Store,
): { seller: Seller; lines: Line[] }[] {
  const parts = new Map<string, Line[]>();
  const give = (seller: string, line: Line, quantity: number) => {
    const part = parts.get(seller) ?? [];
    const known = part.find(({ uniqueId }) => uniqueId === line.uniqueId);
    if (known) known.quantity += quantity;
    else part.push({ ...line, quantity });
    parts.set(seller, part);
  };

  for (const line of lines) {
    let left = line.quantity;
    for (const covered of lines) {
      const covers = warranties.some(
        ({ sku, warranty }) => sku === covered.sku && warranty.id === line.sku,
      );
      const quantity = covers ? Math.min(left, covered.quantity) : 0;
      if (quantity) give(covered.seller, line, quantity);
      left -= quantity;
    }
    if (left) give(line.seller, line, left);
  }

  const { shelf } = assortments[salesChannel];
  return [...parts].map(([id, part]) => {
    const offers = part.flatMap(({ sku }) => offersOf(shelf.get(sku)!.sku));
    const { sellerName } = offers.find(({ sellerId }) => sellerId === id)!;
    return { seller: { id, name: sellerName }, lines: part };
  });
}
