import { listOffers } from './offers';
import {
  brandOf,
  firstSeller,
  firstSku,
  imagesOf,
  maximumUnits,
  normalizeVariant,
  pathInStore,
  toPage,
  unitPriceOf,
} from './parts';
import { getFirstAvailablePriceAndListPrice } from './prices';
import type { CatalogAnswer, CatalogProduct, NormalizedProduct, ProductPage } from './types';

/** The answer of a search, or of a look-up by ids, as one page of products for lists and shelves. */
export const NormalizeProduct = (answer?: CatalogAnswer | null): [ProductPage] =>
  toPage(answer, normalize);

function normalize(product: CatalogProduct): NormalizedProduct {
  const price = getFirstAvailablePriceAndListPrice(product);
  const seller = firstSeller(product);
  return {
    id: price?.itemId || firstSku(product)?.itemId || '',
    productId: product.productId,
    brand: brandOf(product),
    name: product.productName,
    vendor: price?.sellerName || seller?.sellerName,
    path: product.link,
    description: product.description,
    slug: pathInStore(product),
    price,
    images: imagesOf(firstSku(product)),
    payXGetYFlagItem: listOffers(seller),
    availableQuantityInfo: price?.AvailableQuantity || 0,
    skuSpecifications: product.skuSpecifications,
    productClusters: product.productClusters,
    categoryId: product.categoryId,
    categories: product.categories,
    variants: normalizeVariant(product.items),
    maximum_units_to_sell: maximumUnits(product),
    ...unitPriceOf(product, price),
  };
}
