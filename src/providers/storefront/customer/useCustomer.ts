/*
 * Reads the signed-in customer and shares the answer among the hooks that want it. The token is
 * fetched from the device at each request and isn't part of the hook's input. Signing in or out
 * therefore changes the stored token first and then updates the cached customer through `mutate`.
 */
import { queryFetcher as fetcher } from '../../core/queryFetcher';
import type { CachedData, CacheOptions } from '../../core/useData';
import { useHook } from '../hooks/useHook';
import { useQueryHook } from '../hooks/useQueryHook';
import type { QueryHandler } from '../types';
import { getCustomerToken } from './customerToken';
import { getCustomerQuery } from './documents';

interface StorefrontCustomer {
  id: string;
  firstName: string | null;
  lastName: string | null;
  displayName: string;
  email: string | null;
  phone: string | null;
  tags: string[];
  acceptsMarketing: boolean;
  createdAt: string;
}
type ReadCustomer = (input?: { cacheOptions?: CacheOptions }) => CachedData<StorefrontCustomer>;

export const handler: QueryHandler<ReadCustomer> = {
  fetchOptions: { query: getCustomerQuery },

  async fetcher({ options, fetch }) {
    const customerAccessToken = await getCustomerToken();
    // Without a token there is nobody to ask about: the answer is undefined, no request is made
    // and nothing is thrown.
    if (!customerAccessToken) return undefined;
    const answer = await fetch({ ...options, variables: { customerAccessToken } });
    return answer?.customer;
  },

  useHook: ({ useData }) =>
    function useCachedCustomer({ cacheOptions } = {}) {
      // No input is given, so `useQueryHook` puts an empty list in its place, the same for every
      // caller.
      return useData({ cacheOptions: { revalidateOnFocus: false, ...cacheOptions } });
    },
};

export { fetcher };

const useCustomer: ReadCustomer = (input) =>
  useQueryHook({ fetcher, ...useHook((provider) => provider.customer.useCustomer) })(input);

/** Who is signed in at the storefront, if anybody. */
export default useCustomer;
