import { NormalizeProduct } from './normalizers/NormalizeProduct';
import { NormalizeProductByIdentifier } from './normalizers/NormalizeProductByIdentifier';
import { NormalizeProductDetail } from './normalizers/NormalizeProductDetail';
import { NormalizeRelatedProducts } from './normalizers/NormalizeRelatedProducts';
import { NormalizeSearchSuggestions } from './normalizers/NormalizeSearchSuggestions';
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
