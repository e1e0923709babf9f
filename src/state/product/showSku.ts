import { detailOffers } from '../catalog/normalizers/offers';
import { imagesOf, unitPriceOf } from '../catalog/normalizers/parts';
import { getFirstAvailablePriceAndListPrice, shownChoice } from '../catalog/prices';
import type { CatalogSku, NormalizedProductDetail } from '../catalog/types';

/**
 * The product as one of its SKUs, at the price of the first seller who has it. Without a SKU there is nothing of it
 * to buy.
 */
export const showSku = (
  product: NormalizedProductDetail,
  sku: CatalogSku | undefined,
): NormalizedProductDetail => ({ ...product, ...skuFacts(product, sku) });

/** What one SKU of a product has of its own. */
export function skuFacts(product: NormalizedProductDetail, sku: CatalogSku | undefined) {
  const items = sku ? [sku] : [];
  const price = getFirstAvailablePriceAndListPrice({ items });
  return {
    id: sku?.itemId ?? '',
    price,
    // When the customer chooses a combination that nobody sells, the pictures of the product stay.
    images: sku ? imagesOf(sku) : product.images,
    payXGetYFlagItem: detailOffers(shownChoice({ items })?.seller),
    ...unitPriceOf({ properties: product.specifications, items: product.items }, price),
  };
}
