import type { Assortments } from '../catalog/types';
import { changeLines } from './changeLines';
import { withoutStock } from './messages';
import { newId } from './newId';
import { setUnits } from './setUnits';
import { soldBy } from './soldBy';
import type { Cart, Change, ItemInput } from './types';

/**
 * Puts units into a cart. They join those that it holds of the same SKU and seller: what is sent twice is bought twice.
 */
export const addToCart = (cart: Cart, wishes: ItemInput[], assortments: Assortments): Change =>
  changeLines(cart, wishes, (lines, { id, quantity, seller }) => {
    const item = soldBy(seller, id, assortments[cart.salesChannel].shelf);
    if (!item) {
      return [withoutStock(assortments['1'].shelf.get(id)?.product.name ?? id)];
    }
    let line = lines.find((line) => line.sku === id && line.seller === seller && !line.isGift);
    if (!line) {
      line = { uniqueId: newId().toUpperCase(), sku: id, seller, quantity: 0, services: [] };
      lines.push(line);
    }
    return setUnits(line, line.quantity + quantity, item);
  });
