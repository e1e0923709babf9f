import type { Sku } from './types';

/**
 * The price of a whole unit of measure, in cents: of a kilo, also where one buys half of one at a time. The platform
 * tells no other but in what a cart comes to.
 */
export const centsOfMeasure = ({ unitMultiplier }: Sku, pesos: number): number =>
  Math.round((pesos * 100) / unitMultiplier);
