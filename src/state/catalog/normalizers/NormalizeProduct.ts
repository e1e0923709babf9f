import { getFirstAvailablePriceAndListPrice } from '../prices';
import type { CatalogAnswer, CatalogProduct, NormalizedProduct, ProductPage } from '../types';
import { firstSeller, firstSku, listFields, normalizeVariant, toPage } from './parts';

/** The answer of a search, or of a look-up by ids, as one page of products for lists and shelves. */
export const NormalizeProduct = (answer?: CatalogAnswer | null): [ProductPage] =>
  toPage(answer, normalize);

function normalize(product: CatalogProduct): NormalizedProduct {
  const price = getFirstAvailablePriceAndListPrice(product);
  return {
    ...listFields(product, price),
    id: price?.itemId || firstSku(product)?.itemId || '',
    productId: product.productId,
    vendor: price?.sellerName || firstSeller(product)?.sellerName,
    availableQuantityInfo: price?.AvailableQuantity || 0,
    variants: normalizeVariant(product.items),
  };
}
