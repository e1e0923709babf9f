import { SHOPIFY_COOKIE_EXPIRE, SHOPIFY_CUSTOMER_TOKEN_COOKIE } from '../constants';
import { cookies, type CookieOptions } from '../cookies';

/** The token with which a signed-in customer proves to the storefront who they are. */
export const getCustomerToken = () => cookies.get(SHOPIFY_CUSTOMER_TOKEN_COOKIE);

/** Keeps that token, or forgets it: without one nobody is signed in. */
export const setCustomerToken = (
  token?: string | null,
  options: CookieOptions = { expires: SHOPIFY_COOKIE_EXPIRE },
) =>
  token
    ? cookies.set(SHOPIFY_CUSTOMER_TOKEN_COOKIE, token, options)
    : cookies.remove(SHOPIFY_CUSTOMER_TOKEN_COOKIE);
