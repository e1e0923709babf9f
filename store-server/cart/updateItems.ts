import type { Assortments } from '../catalog/types';
import { changeLines } from './changeLines';
import { setUnits } from './setUnits';
import { soldBy } from './soldBy';
import type { Cart, Change, ItemInput } from './types';

/** Gives lines new quantities; 0 removes them. A line that the cart doesn't hold makes the whole change fail. */
export const updateItems = (cart: Cart, wishes: ItemInput[], assortments: Assortments): Change =>
  changeLines(cart, wishes, (lines, { uniqueId, quantity }) => {
    const line = lines.find((line) => line.uniqueId === uniqueId);
    if (!line) throw new Error(`The cart holds no line "${uniqueId}"`);
    // The units of a gift can't be changed.
    if (line.isGift) return [];
    return setUnits(
      line,
      quantity,
      soldBy(line.seller, line.sku, assortments[cart.salesChannel].shelf)!,
    );
  });
