import type { StorefrontProvider } from './types';

export const shopifyProvider: StorefrontProvider = {
  locale: 'en-us',
  cartCookie: 'shopify_checkoutId',
};
