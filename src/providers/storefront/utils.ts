/** What the storefront's operations share, for who writes another. */
export { handleFetchResponse } from './handleFetchResponse';
export { throwUserErrors } from './throwUserErrors';

export { checkoutCreate } from './cart/checkoutCreate';
export { checkoutToCart } from './cart/checkoutToCart';
export { getCheckoutId } from './cart/getCheckoutId';
export { normalizeCart } from './cart/normalizeCart';
export {
  checkoutCreateMutation,
  checkoutLineItemAddMutation,
  checkoutLineItemRemoveMutation,
  checkoutLineItemUpdateMutation,
  getCheckoutQuery,
} from './cart/documents';

export { getCustomerToken, setCustomerToken } from './customer/customerToken';
export { handleAccountActivation } from './customer/handleAccountActivation';
export { handleAutomaticLogin, handleLogin } from './customer/handleLogin';
export * from './customer/documents';

export { getBrands } from './catalog/getBrands';
export { getCategories } from './catalog/getCategories';
export { getSearchVariables } from './catalog/getSearchVariables';
export { getSortVariables } from './catalog/getSortVariables';
export { normalizeCategory } from './catalog/normalizeCategory';
export { normalizePage, normalizePages } from './catalog/normalizePage';
export { normalizeProduct } from './catalog/normalizeProduct';
export {
  getAllPagesQuery,
  getAllProductsPathtsQuery,
  getAllProductsQuery,
  getAllProductVendors,
  getCollectionProductsQuery,
  getPageQuery,
  getProductQuery,
  getSiteCollectionsQuery,
  getSiteInfoQuery,
} from './catalog/documents';
