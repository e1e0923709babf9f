import type { CartItem } from '../types';
import { coveredBy } from './warrantiesOf';

/**
 * The lines as the cart shows them: each warranty right below its product, and those whose product is gone at the end.
 */
export function inDisplayOrder(items: CartItem[]): CartItem[] {
  const goods = items.filter(({ isWarranty }) => !isWarranty);
  const warranties = new Map<CartItem | undefined, CartItem[]>();
  for (const warranty of items.filter(({ isWarranty }) => isWarranty)) {
    const product = coveredBy(warranty, goods);
    warranties.set(product, [...(warranties.get(product) ?? []), warranty]);
  }
  return [...goods, undefined].flatMap((product) => [
    ...(product ? [product] : []),
    ...(warranties.get(product) ?? []),
  ]);
}
