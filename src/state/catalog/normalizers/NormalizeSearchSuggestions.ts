import { getSuggestionPrice } from '../prices';
import type { CatalogAnswer, CatalogProduct, NormalizedProduct, ProductPage } from '../types';
import { firstSeller, firstSellerStock, listFields, toPage, variantsWithoutImages } from './parts';

/** The products that the search suggests while the customer types. */
export const NormalizeSearchSuggestions = (answer?: CatalogAnswer | null): [ProductPage] =>
  toPage(answer, normalize);

const normalize = (product: CatalogProduct): NormalizedProduct => ({
  ...listFields(product, getSuggestionPrice(product)),
  id: product.productId,
  vendor: firstSeller(product)?.sellerName,
  availableQuantityInfo: firstSellerStock(product),
  variants: variantsWithoutImages(product.items),
});
