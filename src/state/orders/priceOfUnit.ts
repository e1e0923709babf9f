interface SoldLine {
  sellingPrice?: number;
  /** How much of its unit of measure a unit of the line has. */
  unitMultiplier?: number;
}

/**
 * What a unit of an order's line cost, in cents, where its `price` says so. Of goods by weight that is the price of a
 * kilo, and only `sellingPrice` tells that of a unit.
 */
export const priceOfUnit = (
  { sellingPrice, unitMultiplier = 1 }: SoldLine,
  price: number,
): number => (unitMultiplier === 1 ? price : (sellingPrice ?? price));
