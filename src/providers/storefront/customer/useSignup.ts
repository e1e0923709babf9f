/*
 * Opens an account, signs its customer in and refreshes the cached customer, in that order. Only
 * the first step can refuse the sign-up: once the account exists, a sign-in that fails is passed
 * over.
 */
import { CommerceError } from '../../core/errors';
import { mutationFetcher as fetcher } from '../../core/mutationFetcher';
import { useHook } from '../hooks/useHook';
import { useMutationHook } from '../hooks/useMutationHook';
import { throwUserErrors } from '../throwUserErrors';
import type { MutationHandler } from '../types';
import { customerCreateMutation } from './documents';
import { handleAutomaticLogin } from './handleLogin';
import useCustomer from './useCustomer';

type Signup = (input: {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
}) => Promise<void>;

export const handler: MutationHandler<() => Signup> = {
  fetchOptions: { query: customerCreateMutation },

  async fetcher({ input: { firstName, lastName, email, password }, options, fetch }) {
    // An empty text counts as missing, and no request is made then.
    if (!firstName || !lastName || !email || !password) {
      throw new CommerceError({
        message: 'A first name, last name, email and password are required to signup',
      });
    }
    const input = { firstName, lastName, email, password };
    const answer = await fetch({ ...options, variables: { input } });
    // Comes before the look at `customer`: a taken address gives errors and no customer, and the
    // other order would hide the service's reason behind the general message.
    throwUserErrors(answer?.customerCreate?.customerUserErrors);
    if (!answer?.customerCreate?.customer) {
      throw new CommerceError({ message: 'Missing customer object from response' });
    }
    // Never rejects, so an opened account isn't reported as a failure. It brings its own document,
    // which is why the options aren't passed on.
    await handleAutomaticLogin(fetch, { email, password });
  },

  useHook: ({ fetch }) =>
    function useSigningUp() {
      const { mutate } = useCustomer();
      return async (input) => {
        await fetch({ input });
        // Where the automatic sign-in has stored a token, this read finds the new customer.
        await mutate();
      };
    },
};

export { fetcher };

/** Opens an account at the storefront and signs its customer in. */
export default function useSignup() {
  return useMutationHook({ fetcher, ...useHook((provider) => provider.auth.useSignup) })();
}
