import type { CartItem, CartLines } from '../types';
import { asProducts } from './asProducts';
import { changeLines } from './changeLines';
import { placeProducts } from './placeProducts';
import { surplusWarranties } from './surplusWarranties';

/** Two lines of one product come to the same place. */
const unitsAt = (place: string, lines: CartItem[]) =>
  lines.reduce((sum, { uniqueId, quantity }) => sum + (uniqueId === place ? quantity : 0), 0);

/**
 * A cart with what its customer has chosen since in another one, and what the ids of those lines have become. Of a
 * product in both the larger number counts: who has chosen it anew believed that it was gone.
 */
export function joinLines(
  kept: CartLines,
  chosen: CartItem[],
): CartLines & { ids: Map<string, string> } {
  const goods = asProducts(chosen);
  const changes = placeProducts(goods, kept).map((line, _, placed) => ({
    ...line,
    quantity: Math.max(unitsAt(line.uniqueId, placed), unitsAt(line.uniqueId, kept.items)),
  }));
  const ids = new Map(goods.map(({ uniqueId }, index) => [uniqueId, changes[index]!.uniqueId]));
  return { ...changeLines(kept, changes), ids };
}

/** What a cart still has to bring once these goods were bought with another one. */
export function withoutBought(kept: CartLines, bought: CartItem[]): CartLines {
  const placed = placeProducts(asProducts(bought), kept);
  const changes = kept.items.flatMap((line) => {
    const units = unitsAt(line.uniqueId, placed);
    return units > 0 ? { ...line, quantity: Math.max(0, line.quantity - units) } : [];
  });
  const { items } = changeLines(kept, changes);
  return changeLines(kept, [...changes, ...surplusWarranties(items, kept.items)]);
}
