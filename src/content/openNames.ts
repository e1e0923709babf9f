/**
 * Names that documents may use and that nothing answers to yet. Whoever builds one takes it off its list;
 * the compiler or `tests/content` objects while a list names what exists, or a document what neither exists
 * nor stands here.
 */

/** Routes without a block of their own, and the titles of their screens. */
export const openRoutes = { tyc: 'Términos y condiciones' } satisfies Record<string, string>;

/** Hook templates that are still to be written. A screen that imports one does without it. */
export const openHooks = [
  'useCartSimulation',
  'useCustomDataOrderFormPersonalize',
  'useDeleteAllProductsToCart',
  'useDeleteUserAddress',
  'useEditAddress',
  'useGenerateCart',
  'useGetOrders',
  'useGetUserAddress',
  'useGetWhiteLabelsByGeo',
  'useRemoveAllProductsCart',
  'useSearchProduct',
  'useSearchWithoutCookies',
  'useUpdateOrderFormShipping',
] as const;

/** Style sheets that are still to be written. Their components draw with what styles they bring. */
export const openSheets = ['modal-selectAddress'] as const;
