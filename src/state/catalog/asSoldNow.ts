import type { NormalizedProduct } from './types';

/**
 * A product that is shown already, with the price and stock that were `found` now. One that wasn't found is sold out.
 * Only searches tell what is given away. A product that was found by one today keeps that: offers end at midnight.
 */
export function asSoldNow(
  product: NormalizedProduct,
  found: NormalizedProduct[],
  isFromToday = false,
): NormalizedProduct {
  const now = found.find(({ productId }) => productId === product.productId);
  if (!now) {
    const price = product.price && { ...product.price, AvailableQuantity: 0 };
    return { ...product, price, availableQuantityInfo: 0 };
  }
  const { id, price, pum, availableQuantityInfo, images, variants } = now;
  const { buyOneGetOne } = (isFromToday ? product : now).payXGetYFlagItem ?? {};
  const payXGetYFlagItem = { ...now.payXGetYFlagItem, buyOneGetOne };
  return { ...product, id, price, pum, availableQuantityInfo, payXGetYFlagItem, images, variants };
}
