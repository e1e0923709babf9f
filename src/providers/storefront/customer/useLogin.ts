/*
 * Trades an address and a password for a token and then shows the customer it belongs to. The
 * handler's `fetcher` has `handleLogin` store the token, and the hook refreshes the cached
 * customer afterwards. A failure on the way rejects the caller's promise.
 */
import { CommerceError } from '../../core/errors';
import { mutationFetcher as fetcher } from '../../core/mutationFetcher';
import { useHook } from '../hooks/useHook';
import { useMutationHook } from '../hooks/useMutationHook';
import type { MutationHandler } from '../types';
import { customerAccessTokenCreateMutation } from './documents';
import { handleLogin } from './handleLogin';
import useCustomer from './useCustomer';

type Login = (input: { email: string; password: string }) => Promise<void>;

export const handler: MutationHandler<() => Login> = {
  fetchOptions: { query: customerAccessTokenCreateMutation },

  async fetcher({ input: { email, password }, options, fetch }) {
    if (!email || !password) {
      throw new CommerceError({ message: 'An email and password are required to login' });
    }
    const token = await handleLogin(
      await fetch({ ...options, variables: { input: { email, password } } }),
    );
    // Refusals have been thrown by `handleLogin` already. This catches an answer with neither
    // errors nor a token, such as a null `customerAccessTokenCreate`.
    if (!token) throw new CommerceError({ message: 'Missing access token from response' });
  },

  useHook: ({ fetch }) =>
    function useSigningIn() {
      const { mutate } = useCustomer();
      return async (input) => {
        await fetch({ input });
        // Must follow the fetch: the customer's read finds them by the token that it has stored.
        await mutate();
      };
    },
};

export { fetcher };

/** Signs a customer in at the storefront. */
export default function useLogin() {
  return useMutationHook({ fetcher, ...useHook((provider) => provider.auth.useLogin) })();
}
