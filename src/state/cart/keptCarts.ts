import type { CartStoreState, KeptCart, KnownCart } from './CartStoreState';
import { emptyCart } from './emptyCart';
import { asProducts } from './lines/asProducts';
import { changeLines } from './lines/changeLines';
import { placeProducts } from './lines/placeProducts';
import { surplusWarranties } from './lines/surplusWarranties';
import type { CartItem } from './types';

/** Whether a cart was kept for this e-mail address, in capitals or not. */
export const isKeptFor = (kept: KeptCart, email?: string): boolean =>
  kept.email.toLowerCase() === email?.toLowerCase();

const fields = Object.keys({ ...emptyCart, perhapsPaid: [] }) as (keyof KnownCart)[];

/** What the phone knows of the cart that it has now. */
export const keep = (cart: KnownCart): KnownCart =>
  Object.fromEntries<any>(fields.map((field) => [field, cart[field]])) as KnownCart;

/** The units on a line. Several products can be placed on the same one. */
const unitsAt = (place: string, lines: CartItem[]) =>
  lines.reduce((sum, { uniqueId, quantity }) => sum + (uniqueId === place ? quantity : 0), 0);

/**
 * A kept cart, with what its customer has chosen since in the cart `now`; `ids` tells what the ids of those lines have
 * become. Of a product in both the larger quantity counts: whoever chose it anew believed that it was gone.
 */
export function joinKept({ known }: KeptCart, now: CartStoreState) {
  // A stored one lacks what was undefined, and none of that may stay from the cart `now`.
  const kept = { ...emptyCart, ...known };
  const goods = asProducts(now.items);
  const changes = placeProducts(goods, kept).map((line, _, placed) => ({
    ...line,
    quantity: Math.max(unitsAt(line.uniqueId, placed), unitsAt(line.uniqueId, kept.items)),
  }));
  return {
    ...kept,
    ...changeLines(kept, changes),
    ids: new Map(goods.map(({ uniqueId }, index) => [uniqueId, changes[index]!.uniqueId])),
    // The app has just given this cart its own address: none that was chosen in the checkout counts any more.
    shownCart: undefined,
    perhapsPaid: [...kept.perhapsPaid, ...now.perhapsPaid],
    ...(now.note && { note: now.note, isNoteWaiting: true }),
  };
}

/** The kept carts without goods that were bought with another cart since. A guest may be the same customer. */
export const withoutBought = (keptCarts: KeptCart[], bought: CartItem[]): KeptCart[] =>
  keptCarts.map(({ known: kept, ...cart }) => {
    const placed = placeProducts(asProducts(bought), kept);
    const changes = kept.items.flatMap((line) => {
      const units = unitsAt(line.uniqueId, placed);
      return units > 0 ? { ...line, quantity: Math.max(0, line.quantity - units) } : [];
    });
    const { items } = changeLines(kept, changes);
    const surplus = surplusWarranties(items, kept.items);
    return { ...cart, known: { ...kept, ...changeLines(kept, [...changes, ...surplus]) } };
  });
