import { NormalizeProduct } from './NormalizeProduct';
import { NormalizeProductByIdentifier } from './NormalizeProductByIdentifier';
import { NormalizeProductDetail } from './NormalizeProductDetail';
import { NormalizeRelatedProducts } from './NormalizeRelatedProducts';
import { NormalizeSearchSuggestions } from './NormalizeSearchSuggestions';
import { SearchQuery } from './SearchQuery';

/** What hook templates call to ask the catalogue and to read its answers. */
export const ProductSearch = {
  NormalizeProduct,
  SearchQuery,
  NormalizeProductDetail,
  NormalizeRelatedProducts,
  NormalizeSearchSuggestions,
  NormalizeProductByIdentifier,
};
