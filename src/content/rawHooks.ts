import type { RawHooks } from '@/framework/documents';

export const rawHooks: RawHooks = {
  hooks: [
    {
      name: 'useSearch',
      componentType: 'omni-hook',
      fetchOptions: {
        url: '{domain}/_v/private/graphql/v1',
        method: 'POST',
        query: 'productSearch',
      },
      requires: ['productSearch'],
      parseResponse: { to: { products: 'productSearch.products' } },
      exec: [{ name: 'useSearch', params: ['{input}'] }],
    },
  ],
};
