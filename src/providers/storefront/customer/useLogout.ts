import { mutationFetcher as fetcher } from '../../core/mutationFetcher';
import { useHook } from '../hooks/useHook';
import { useMutationHook } from '../hooks/useMutationHook';
import type { MutationHandler } from '../types';
import { getCustomerToken, setCustomerToken } from './customerToken';
import { customerAccessTokenDeleteMutation } from './documents';
import useCustomer from './useCustomer';

type Logout = () => Promise<void>;

export const handler: MutationHandler<() => Logout> = {
  fetchOptions: { query: customerAccessTokenDeleteMutation },

  // Where the service can't be told, the customer stays signed in: their token is still valid.
  async fetcher({ options, fetch }) {
    await fetch({ ...options, variables: { customerAccessToken: await getCustomerToken() } });
    await setCustomerToken();
  },

  useHook: ({ fetch }) =>
    function useSigningOut() {
      const { mutate } = useCustomer();
      return async () => {
        await fetch();
        await mutate(null, false);
      };
    },
};

export { fetcher };

/** Signs the customer out of the storefront. */
export default function useLogout() {
  return useMutationHook({ fetcher, ...useHook((provider) => provider.auth.useLogout) })();
}
