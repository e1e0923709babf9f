import { NormalizeProduct } from './normalizers/NormalizeProduct';
import { NormalizeProductByIdentifier } from './normalizers/NormalizeProductByIdentifier';
import { NormalizeProductDetail } from './normalizers/NormalizeProductDetail';
import { NormalizeRelatedProducts } from './normalizers/NormalizeRelatedProducts';
import { NormalizeSearchSuggestions } from './normalizers/NormalizeSearchSuggestions';
import { withoutNulls } from './normalizers/withoutNulls';
import { SearchQuery } from './SearchQuery';

const reading =
  <Answer, Known>(normalize: (answer: Answer) => Known) =>
  (answer: Answer): Known =>
    normalize(withoutNulls(answer));

/** What hook templates call to ask the catalogue and to read its answers. */
export const ProductSearch = {
  NormalizeProduct: reading(NormalizeProduct),
  SearchQuery,
  NormalizeProductDetail: reading(NormalizeProductDetail),
  NormalizeRelatedProducts: reading(NormalizeRelatedProducts),
  NormalizeSearchSuggestions: reading(NormalizeSearchSuggestions),
  NormalizeProductByIdentifier: reading(NormalizeProductByIdentifier),
};
