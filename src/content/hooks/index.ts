import type { RawHooks } from '@/framework/documents';

import type { openHooks } from '../openNames';
import { template } from './template';

const hooks = [
  template({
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
  }),
];

/** A hook that screens may import. */
export type HookName = (typeof hooks)[number]['name'] | (typeof openHooks)[number];

export const rawHooks = { hooks } satisfies RawHooks;
