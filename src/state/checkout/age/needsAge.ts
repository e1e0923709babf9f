import type { CartProduct } from '@/state/cart/types';

import type { CartRestrictions } from '../types';
import { checkRestrictedProducts } from './checkRestrictedProducts';

/** Whether the customer must confirm their age before they pay this. Nobody asks unless both kinds are restricted. */
export const needsAge = (
  lines: Pick<CartProduct, 'categories'>[],
  { restrictedCategories: categories }: CartRestrictions,
): boolean =>
  categories.cigarettes.showRestriction &&
  categories.liquor.showRestriction &&
  checkRestrictedProducts(lines, categories);
