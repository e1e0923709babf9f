import { warrantiesOf } from '@/state/cart/lines/warrantiesOf';
import { lineOf, skuOf } from '@/state/cart/productLine';
import type { CartItem } from '@/state/cart/types';

import type { AddToCartButtonProps } from './AddToCartButton';

type Wish = Pick<
  AddToCartButtonProps,
  'product' | 'warrantyPlu' | 'productWarranty' | 'isWarrantyDeclined'
>;

/** The warranty that the customer takes with a product. */
export const warrantyOf = ({ warrantyPlu, productWarranty }: Wish) =>
  warrantyPlu ? productWarranty : undefined;

function boughtWarranties({ product }: Wish, items: CartItem[]): CartItem[] {
  const line = lineOf(skuOf(product), items);
  return line ? warrantiesOf(line, items) : [];
}

/** The warranties that the cart has although the customer has declined them, or takes another one. */
export function unwantedWarranties(wish: Wish, items: CartItem[]): CartItem[] {
  const wanted = warrantyOf(wish);
  if (!wanted && !wish.isWarrantyDeclined) return [];
  return boughtWarranties(wish, items).filter(({ id }) => id !== wanted?.id);
}

/** Whether the customer takes a warranty that the cart doesn't have. */
export function lacksWarranty(wish: Wish, items: CartItem[]): boolean {
  const wanted = warrantyOf(wish);
  return !!wanted && !boughtWarranties(wish, items).some(({ id }) => id === wanted.id);
}

/** Whether the warranties of a product in the cart aren't what its page says. */
export const isWarrantyChanged = (wish: Wish, items: CartItem[]): boolean =>
  !!lineOf(skuOf(wish.product), items) &&
  (lacksWarranty(wish, items) || unwantedWarranties(wish, items).length > 0);
