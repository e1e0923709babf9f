import type { ProductPrice } from '../ProductSearch/types';

/** Whether a credit card makes the product cheaper. Product pages have that price as a text. */
export const hasCardPrice = ({ value, tcDiscount }: ProductPrice<number | string>): boolean =>
  Number(tcDiscount.value) < value;
