import { graphql, rest } from './requests';
import { template } from './template';

/**
 * What keeps a customer signed in. These answer as the services did, refusals too: a customer is signed
 * out for a refusal, and never because nobody answered.
 */

/** Asks whether the cookie of a sign-in still holds. */
export const useValidateCredentialVtex = template({
  name: 'useValidateCredentialVtex',
  ...rest('POST', 'vtexid/credential/validate'),
  reads: true,
  exec: [{ name: 'useValidateCredentialVtex' }],
});

/** Gets the next pair of tokens. The old token is the one cookie that travels: addresses end up in logs. */
export const useRefreshTokenAuthTwo = template({
  name: 'useRefreshTokenAuthTwo',
  fetchOptions: { url: '{domain}/v1/api/authservice/refresh-token', method: 'POST' },
  headerOptions: { Accept: 'application/json', Cookie: 'refreshToken={refreshToken}' },
  withCookies: false,
  exec: [{ name: 'useRefreshTokenAuthTwo' }],
});

/** Exchanges an access token for the value of a new sign-in cookie. */
export const useExChangenTokenVtexAuthCero = template({
  name: 'useExChangenTokenVtexAuthCero',
  ...rest('POST', 'vtexid/audience/webstore/provider/oauth/exchange'),
  exec: [{ name: 'useExChangenTokenVtexAuthCero' }],
});

/** Has the platform look at a sign-in that should have expired by the clock of this phone. */
export const useRevalidateToken = template({
  name: 'useRevalidateToken',
  fetchOptions: { url: '{domain}/v1/api/authservice/revalidate-token', method: 'POST' },
  exec: [{ name: 'useRevalidateToken' }],
});

/** Reads how the express store sells. */
export const useAppSettings = template({
  name: 'useAppSettings',
  ...graphql('getAppSettings'),
  requires: ['appSettings'],
  exec: [{ name: 'useAppSettings' }],
});
