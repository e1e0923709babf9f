import type { WebViewCookies } from './types';

/** In a browser the pages inside the app keep the cookies of the browser. */
export const webViewCookies: WebViewCookies = {
  async set() {},
  async remove() {},
  async removeAll() {},
};
