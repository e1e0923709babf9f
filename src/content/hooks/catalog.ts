import type { ProductSearch } from '@/state/catalog/ProductSearch';

import { graphql } from './requests';
import { call, send, using } from './steps';
import { template } from './template';

export const useCategorySearch = template({
  name: 'useCategorySearch',
  ...graphql('getCategories'),
  requires: ['categories'],
  parseResponse: {
    to: {
      categories: {
        pathValue: 'categories',
        parseFunction: 'CategorySearch',
        function: 'NormalizeCategories',
        sync: true,
      },
    },
  },
  exec: [{ name: 'useCategorySearch' }],
});

export const useTopSearches = template({
  name: 'useTopSearches',
  ...graphql('topSearches'),
  requires: ['topSearches.searches'],
  parseResponse: { to: { searches: '{topSearches.searches}' } },
  exec: [
    send('topSearches', 'OPEN_SEARCH'),
    {
      name: 'useTopSearches',
      onSuccess: using(
        'useTopSearches',
        send('topSearches', 'SET_SUGGESTIONS', { suggestions: '{searches}' }),
      ),
    },
  ],
});

/** Hands a part of the answer over to a helper that reads products. */
const products = (pathValue: string, helper: keyof typeof ProductSearch) => ({
  pathValue,
  parseFunction: 'ProductSearch',
  function: helper,
  sync: true,
});

/** Reads a list of products, which `input` narrows down. The answer's `products` is a list of one page. */
const searchProducts = <const Name extends string>(name: Name) =>
  template({
    name,
    ...graphql('productSearch'),
    requires: ['productSearch'],
    parseResponse: { to: { products: products('productSearch', 'NormalizeProduct') } },
    exec: [
      call('ProductSearch', 'SearchQuery', '{input}'),
      ...using('ProductSearch', { name, params: ['{query}'] }),
    ],
  });

/** The search for products has two names, and a screen may import either. */
export const useSearch = searchProducts('useSearch');
export const useSearchProduct = searchProducts('useSearchProduct');

/** Searches for products whatever store and place the customer's session is in. */
export const useSearchWithoutCookies = {
  ...searchProducts('useSearchWithoutCookies'),
  ignoreCookies: ['vtex_segment', 'vtex_session'],
};

export const useProductSuggestions = template({
  name: 'useProductSuggestions',
  ...graphql('productSuggestions'),
  requires: ['productSuggestions'],
  parseResponse: {
    to: { suggestions: products('productSuggestions', 'NormalizeSearchSuggestions') },
  },
  exec: [{ name: 'useProductSuggestions' }],
});

/**
 * Reads a product. `input` has its `slug` and the `salesChannel` of the store. Where there is none the answer is an
 * empty list.
 */
export const useProduct = template({
  name: 'useProduct',
  ...graphql('productQuery'),
  parseResponse: { to: { product: products('product', 'NormalizeProductDetail') } },
  exec: [{ name: 'useProduct', params: ['{input}'] }],
});

const findProducts = <const Name extends string>(
  name: Name,
  query: 'getProductsByIdentifier' | 'getProductsByIdentifieID',
) =>
  template({
    name,
    ...graphql(query),
    requires: ['bySku'],
    parseResponse: {
      to: { productsByIdentifier: products('/', 'NormalizeProductByIdentifier') },
    },
    exec: [{ name, params: ['{input}'] }],
  });

/** Finds products by ids of their own or of their SKUs. */
export const useProductsByIdentifier = findProducts(
  'useProductsByIdentifier',
  'getProductsByIdentifier',
);

/** Finds products by their own ids alone: the SKU of another product may have the same number. */
export const useProductPersonalizeById = findProducts(
  'useProductPersonalizeById',
  'getProductsByIdentifieID',
);

/** Reads which SKUs the store with the sales channel `sc` sells. */
export const useProductsByIdentifierSC = template({
  name: 'useProductsByIdentifierSC',
  ...graphql('getProductsByIdentifierSC'),
  requires: ['productsByIdentifier'],
  exec: [{ name: 'useProductsByIdentifierSC', params: ['{input}'] }],
});
