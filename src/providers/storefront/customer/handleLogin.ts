import type { FetchCall } from '../../core/types';
import { throwUserErrors, type UserError } from '../throwUserErrors';
import { setCustomerToken } from './customerToken';
import { customerAccessTokenCreateMutation } from './documents';

interface LoginAnswer {
  customerAccessTokenCreate?: {
    customerAccessToken?: { accessToken: string; expiresAt: string } | null;
    customerUserErrors?: UserError[];
  } | null;
}

/** Keeps the token that the service has given for an address and a password. */
export async function handleLogin(data?: LoginAnswer) {
  const { customerAccessToken, customerUserErrors } = data?.customerAccessTokenCreate ?? {};
  throwUserErrors(customerUserErrors);
  if (customerAccessToken?.accessToken) await setCustomerToken(customerAccessToken.accessToken);
  return customerAccessToken;
}

/** Signs in who has just signed up. Where it fails they sign in by themselves. */
export async function handleAutomaticLogin(
  fetch: FetchCall['fetch'],
  input: { email: string; password: string },
): Promise<void> {
  try {
    await handleLogin(
      await fetch({ query: customerAccessTokenCreateMutation, variables: { input } }),
    );
  } catch {
    // The account has been opened all the same.
  }
}
