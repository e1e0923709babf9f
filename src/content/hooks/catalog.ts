import { graphql } from './requests';
import { send, using } from './steps';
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

/** A first version, for the products of the home. */
export const useSearch = template({
  name: 'useSearch',
  ...graphql('productSearch'),
  requires: ['productSearch'],
  parseResponse: { to: { products: 'productSearch.products' } },
  exec: [{ name: 'useSearch', params: ['{input}'] }],
});
