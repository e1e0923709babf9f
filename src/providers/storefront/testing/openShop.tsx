import { act, renderHook } from '@testing-library/react-native';
import { graphql } from 'graphql';
import type { ReactNode } from 'react';

import { CommerceError } from '../../core/errors';
import { CommerceProvider } from '../CommerceProvider';
import type { StorefrontRequest } from '../fetcher';
import { schema } from './schema';

/** A storefront service whose fields are answered as given, with what was asked of it. */
export function openShop(fields: Record<string, unknown>) {
  const asked: string[] = [];
  const shop = {
    asked,
    /** The field whose next answer gets lost on its way. */
    loses: undefined as string | undefined,

    async fetcher({ query, variables }: StorefrontRequest) {
      const { data, errors } = await graphql({
        schema,
        source: query,
        rootValue: fields,
        variableValues: JSON.parse(JSON.stringify(variables ?? {})),
      });
      if (errors) throw new CommerceError({ errors: errors.map(({ message }) => ({ message })) });
      const [field = ''] = Object.keys(data!);
      asked.push(field);
      if (field === shop.loses) throw new TypeError('Network request failed');
      return data;
    },

    /** A component that uses the hooks, once their first answers have come. */
    async use<Hooks>(useHooks: () => Hooks) {
      const wrapper = ({ children }: { children: ReactNode }) => (
        <CommerceProvider fetcher={shop.fetcher}>{children}</CommerceProvider>
      );
      const { result } = renderHook(useHooks, { wrapper });
      await act(async () => {});
      return result;
    },
  };
  return shop;
}

export const money = (amount: number) => ({ amount: String(amount), currencyCode: 'COP' });

export const connection = <Node,>(nodes: Node[]) => ({
  pageInfo: { hasNextPage: false, hasPreviousPage: false },
  edges: nodes.map((node) => ({ node, cursor: '' })),
});
