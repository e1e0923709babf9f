import { withoutAccents } from '@/framework/utilities/withoutAccents';
import type { CartProduct } from '@/state/cart/types';

import type { CartRestrictions } from '../types';

/**
 * Whether one of these products is for adults alone. Their paths have the names of categories, or their slugs where a
 * product was put into the cart on its page, and each source begins with another path: any of them counts.
 */
export function checkRestrictedProducts(
  products: Pick<CartProduct, 'categories'>[],
  restricted: CartRestrictions['restrictedCategories'],
): boolean {
  const slugs = Object.values(restricted)
    .filter(({ showRestriction, value }) => showRestriction && value)
    .map(({ value }) => slugOf(value));
  return products.some(({ categories = [] }) =>
    categories.some((path) => path.split('/').some((name) => slugs.includes(slugOf(name)))),
  );
}

const slugOf = (name: string) =>
  withoutAccents(name)
    .trim()
    .replace(/[^a-z\d]+/g, '-');
