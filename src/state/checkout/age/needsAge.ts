import type { CartProduct } from '@/state/cart/types';

import type { CartRestrictions } from '../types';
import { checkRestrictedProducts } from './checkRestrictedProducts';

/**
 * Whether the customer must confirm their age before they pay these lines. Only where both cigarettes and liquor are
 * restricted; a published screen can do without any restrictions.
 */
export function needsAge(
  lines: Pick<CartProduct, 'categories'>[],
  restrictions?: Partial<CartRestrictions>,
): boolean {
  const { restrictedCategories: categories } = restrictions ?? {};
  return (
    !!categories?.cigarettes?.showRestriction &&
    !!categories.liquor?.showRestriction &&
    checkRestrictedProducts(lines, categories)
  );
}
