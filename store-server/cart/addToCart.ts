import { sellerId } from '../catalog/sellerId';
import type { Assortments } from '../catalog/types';
import { changeLines } from './changeLines';
import { withoutStock } from './messages';
import { newId } from './newId';
import { setUnits } from './setUnits';
import type { Cart, Change, ItemInput } from './types';

/** The units join those that the cart holds of the same SKU: what is sent twice is bought twice. */
export const addToCart = (cart: Cart, wishes: ItemInput[], assortments: Assortments): Change =>
  changeLines(cart, wishes, (lines, { id, quantity, seller }) => {
    const item = assortments[cart.salesChannel].shelf.get(id);
    if (!item || seller !== sellerId) {
      return [withoutStock(assortments['1'].shelf.get(id)?.product.name ?? id)];
    }
    let line = lines.find(({ sku }) => sku === id);
    if (!line) {
      line = { uniqueId: newId().toUpperCase(), sku: id, quantity: 0, services: [] };
      lines.push(line);
    }
    return setUnits(line, line.quantity + quantity, item);
  });
