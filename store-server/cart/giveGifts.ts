import { sellerId } from '../catalog/sellerId';
import type { Shelf } from '../catalog/types';
import { newId } from './newId';
import { soldBy } from './soldBy';
import type { Cart, Line } from './types';
import { unitsToBuy } from './unitsToBuy';

/**
 * A cart with what its goods bring along for nothing: one unit, on a line of its own below them. It goes with them, and
 * stays when it sells out. `gifts` names it by the SKU that brings it.
 */
export function giveGifts(cart: Cart, gifts: Record<string, string>, shelf: Shelf): Cart {
  const bought = cart.lines.filter(({ isGift }) => !isGift);
  const given = new Set(bought.flatMap(({ sku }) => gifts[sku] ?? []));
  const lines = [...given].flatMap((sku): Line[] => {
    const known = cart.lines.find((line) => line.isGift && line.sku === sku);
    if (known) return [known];
    const item = soldBy(sellerId, sku, shelf);
    return item && unitsToBuy(item) > 0 ? [giftOf(sku)] : [];
  });
  return { ...cart, lines: [...bought, ...lines] };
}

export const giftOf = (sku: string): Line => ({
  uniqueId: newId().toUpperCase(),
  sku,
  seller: sellerId,
  quantity: 1,
  services: [],
  isGift: true,
});
