import { listOffers } from './offers';
import {
  brandOf,
  firstSeller,
  firstSellerStock,
  firstSku,
  imagesOf,
  maximumUnits,
  pathInStore,
  toPage,
  unitPriceOf,
  variantsWithoutImages,
} from './parts';
import { getSuggestionPrice } from './prices';
import type { CatalogAnswer, CatalogProduct, NormalizedProduct, ProductPage } from './types';

/** The products that the search suggests while the customer types. */
export const NormalizeSearchSuggestions = (answer?: CatalogAnswer | null): [ProductPage] =>
  toPage(answer, normalize);

function normalize(product: CatalogProduct): NormalizedProduct {
  const price = getSuggestionPrice(product);
  const seller = firstSeller(product);
  return {
    id: product.productId,
    brand: brandOf(product),
    name: product.productName,
    vendor: seller?.sellerName,
    path: product.link,
    description: product.description,
    slug: pathInStore(product),
    price,
    images: imagesOf(firstSku(product)),
    payXGetYFlagItem: listOffers(seller),
    availableQuantityInfo: firstSellerStock(product),
    skuSpecifications: product.skuSpecifications,
    productClusters: product.productClusters,
    categoryId: product.categoryId,
    categories: product.categories,
    maximum_units_to_sell: maximumUnits(product),
    ...unitPriceOf(product, price),
    variants: variantsWithoutImages(product.items),
  };
}
