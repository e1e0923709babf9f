import type { CartItem } from '../types';
import { coveredBy } from './warrantiesOf';

/**
 * The warranties of products that have become fewer than they were `before`: each for as many units as there
 * are now.
 */
export const surplusWarranties = (lines: CartItem[], before: CartItem[]): CartItem[] =>
  lines.flatMap((warranty) => {
    const unitsIn = (cart: CartItem[]) => coveredBy(warranty, cart)?.quantity ?? 0;
    const quantity = unitsIn(lines);
    const isSurplus = quantity < unitsIn(before) && quantity < warranty.quantity;
    return isSurplus ? [{ ...warranty, quantity }] : [];
  });
