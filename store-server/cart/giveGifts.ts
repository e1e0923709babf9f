import { sellerId } from '../catalog/sellerId';
import type { Shelf } from '../catalog/types';
import { newId } from './newId';
import { soldBy } from './soldBy';
import type { Cart, Line } from './types';
import { unitsToBuy } from './unitsToBuy';

/**
 * Adds the gifts that come with a cart's goods, one unit each on a line of its own, and takes out those whose goods are
 * gone. A gift stays when it sells out. `gifts` has each by the SKU that it comes with.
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
