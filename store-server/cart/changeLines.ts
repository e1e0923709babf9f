import type { Shelf } from '../catalog/types';
import { linesLike, unitsOf } from './linesLike';
import { quantityNotAvailable, withoutStock } from './messages';
import { soldBy } from './soldBy';
import type { Cart, Change, ItemInput, Line, Message } from './types';
import { unitsToBuy } from './unitsToBuy';

/**
 * Fulfils wishes on a copy of the cart, then takes back what can't be had, and says so. `fulfil` gives the line that it
 * has changed, or what there is to say instead. Lines that end without units leave the cart.
 */
export function changeLines(
  cart: Cart,
  wishes: ItemInput[],
  shelf: Shelf,
  fulfil: (lines: Line[], wish: ItemInput) => Line | Message | undefined,
): Change {
  const lines = cart.lines.map((line) => ({ ...line }));
  const outcomes = wishes.map((wish) => {
    if (wish.quantity < 0) throw new Error(`Nobody can have ${wish.quantity} units`);
    return fulfil(lines, wish);
  });
  const messages = outcomes.flatMap((outcome) => {
    if (!outcome || 'code' in outcome) return outcome ?? [];
    return takeBack(linesLike(outcome, lines), shelf);
  });
  return { cart: { ...cart, lines: lines.filter((line) => line.quantity > 0) }, messages };
}

/** Leaves so many units on these lines of one SKU as are to be had. */
function takeBack(lines: Line[], shelf: Shelf): Message[] {
  const [{ seller, sku }] = lines as [Line];
  const item = soldBy(seller, sku, shelf)!;
  const available = unitsToBuy(item);
  const surplus = unitsOf(lines) - available;
  if (surplus <= 0) return [];
  let left = surplus;
  for (const line of [...lines].reverse()) {
    const taken = Math.min(left, line.quantity);
    line.quantity -= taken;
    left -= taken;
  }
  const { name } = item.product;
  return [available ? quantityNotAvailable(name, available) : withoutStock(name)];
}
