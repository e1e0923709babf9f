import type { Cart, Change, ItemInput, Line, Message } from './types';

/** Fulfils wishes one by one on a copy of the cart. Lines that end without units leave it. */
export function changeLines(
  cart: Cart,
  wishes: ItemInput[],
  fulfil: (lines: Line[], wish: ItemInput) => Message[],
): Change {
  const lines = cart.lines.map((line) => ({ ...line }));
  const messages = wishes.flatMap((wish) => {
    if (wish.quantity < 0) throw new Error(`Nobody can have ${wish.quantity} units`);
    return fulfil(lines, wish);
  });
  return { cart: { ...cart, lines: lines.filter((line) => line.quantity > 0) }, messages };
}
