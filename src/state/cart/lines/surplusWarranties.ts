import type { CartItem } from '../types';
import { coveredBy } from './warrantiesOf';

/**
 * The warranties that have more units than their products now and hadn't `before`, each with the quantity of its
 * product.
 */
export const surplusWarranties = (lines: CartItem[], before: CartItem[]): CartItem[] =>
  lines.flatMap((warranty) => {
    if (!warranty.isWarranty) return [];
    const unitsIn = (cart: CartItem[]) => coveredBy(warranty, cart)?.quantity ?? 0;
    const quantity = unitsIn(lines);
    if (quantity >= warranty.quantity) return [];
    const known = before.find(({ uniqueId }) => uniqueId === warranty.uniqueId)?.quantity ?? 0;
    // A warranty without its product is back after a removal that failed: the customer has been told.
    const hasGrown = quantity > 0 && warranty.quantity > known;
    return hasGrown || quantity < unitsIn(before) ? [{ ...warranty, quantity }] : [];
  });
