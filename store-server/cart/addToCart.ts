import type { Assortments } from '../catalog/types';
import { changeLines } from './changeLines';
import { linesLike } from './linesLike';
import { withoutStock } from './messages';
import { newId } from './newId';
import { soldBy } from './soldBy';
import type { Cart, Change, ItemInput } from './types';

/**
 * Puts units into a cart. They join those that it holds of the same SKU and seller: what is sent twice is bought twice.
 */
export function addToCart(cart: Cart, wishes: ItemInput[], assortments: Assortments): Change {
  const { shelf } = assortments[cart.salesChannel];
  return changeLines(cart, wishes, shelf, (lines, { id, quantity, seller }) => {
    if (!soldBy(seller, id, shelf)) {
      return withoutStock(assortments['1'].shelf.get(id)?.product.name ?? id);
    }
    let [line] = linesLike({ sku: id, seller }, lines);
    if (!line) {
      line = { uniqueId: newId().toUpperCase(), sku: id, seller, quantity: 0, services: [] };
      lines.push(line);
    }
    line.quantity += quantity;
    return line;
  });
}
