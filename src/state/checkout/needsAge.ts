import type { CartProduct } from '../cart/types';
import { checkRestrictedProducts } from './checkRestrictedProducts';
import type { CartRestrictions } from './types';

/** Whether the customer must confirm their age before they pay this. Nobody asks unless both kinds are restricted. */
export const needsAge = (
  lines: Pick<CartProduct, 'categories'>[],
  { restrictedCategories: categories }: CartRestrictions,
): boolean =>
  categories.cigarettes.showRestriction &&
  categories.liquor.showRestriction &&
  checkRestrictedProducts(lines, categories);
