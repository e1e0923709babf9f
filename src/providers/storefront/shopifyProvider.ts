import { SHOPIFY_CHECKOUT_ID_COOKIE } from './constants';
import { fetcher } from './fetcher';
import { auth, cart, customer, products } from './handlers';
import type { StorefrontProvider } from './types';

/** The storefront's provider. Its operations are loaded when somebody first reads them: the app's start needs none. */
export const shopifyProvider: StorefrontProvider = {
  locale: 'en-us',
  cartCookie: SHOPIFY_CHECKOUT_ID_COOKIE,
  fetcher,
  get cart() {
    return cart;
  },
  get customer() {
    return customer;
  },
  get products() {
    return products;
  },
  get auth() {
    return auth;
  },
};
