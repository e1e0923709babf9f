import type { Assortments } from '../catalog/types';
import { changeLines } from './changeLines';
import type { Cart, Change, ItemInput } from './types';

/** Gives lines new quantities; 0 removes them. A line that the cart doesn't hold makes the whole change fail. */
export const updateItems = (cart: Cart, wishes: ItemInput[], assortments: Assortments): Change =>
  changeLines(
    cart,
    wishes,
    assortments[cart.salesChannel].shelf,
    (lines, { uniqueId, quantity }) => {
      const line = lines.find((line) => line.uniqueId === uniqueId);
      if (!line) throw new Error(`The cart holds no line "${uniqueId}"`);
      // The units of a gift can't be changed.
      if (line.isGift) return undefined;
      line.quantity = quantity;
      return line;
    },
  );
