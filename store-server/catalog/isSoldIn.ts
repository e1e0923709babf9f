import type { Product } from './types';

/** The express store, which is sales channel 5, has a part of the goods; every other has them all. */
export const isSoldIn = (product: Product, salesChannel?: string): boolean =>
  product.express || salesChannel !== '5';
