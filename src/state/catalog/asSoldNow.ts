import type { NormalizedProduct } from './types';

/**
 * A product that is shown already, with the price and stock that were `found` now. One that wasn't found is sold out.
 */
export function asSoldNow(
  product: NormalizedProduct,
  found: NormalizedProduct[],
): NormalizedProduct {
  const now = found.find(({ productId }) => productId === product.productId);
  if (!now) {
    const price = product.price && { ...product.price, AvailableQuantity: 0 };
    return { ...product, price, availableQuantityInfo: 0 };
  }
  const { id, price, pum, availableQuantityInfo, payXGetYFlagItem, images, variants } = now;
  return { ...product, id, price, pum, availableQuantityInfo, payXGetYFlagItem, images, variants };
}
