import { imagesOf, unitPriceOf } from '../catalog/normalizers/parts';
import { getFirstAvailablePriceAndListPrice } from '../catalog/prices';
import type { CatalogSku, NormalizedProductDetail } from '../catalog/types';

/**
 * The product as one of its SKUs, at the price of the first seller who has it. Without a SKU there is nothing of it
 * to buy.
 */
export function showSku(
  product: NormalizedProductDetail,
  sku: CatalogSku | undefined,
): NormalizedProductDetail {
  const price = sku && getFirstAvailablePriceAndListPrice({ items: [sku] });
  return {
    ...product,
    id: sku?.itemId ?? '',
    price,
    // Whoever chooses what nobody sells still sees what they look at.
    images: sku ? imagesOf(sku) : product.images,
    ...unitPriceOf({ properties: product.specifications }, price),
  };
}
