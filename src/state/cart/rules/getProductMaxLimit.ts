import type { CartProduct } from '../types';

/** How many units of a product one customer can have; without a limit infinitely many. */
export function getProductMaxLimit(product?: CartProduct): number {
  const stock = product?.price?.AvailableQuantity ?? Infinity;
  const maximum = parseInt(product?.maximum_units_to_sell ?? '', 10);
  return isNaN(maximum) ? stock : Math.min(stock, maximum);
}
