import CookieManager from '@preeternal/react-native-cookie-manager';

import { takeTurns } from '../takeTurns';
import { cookieDate } from './cookieDate';
import type { WebViewCookies } from './types';

/** iPhones keep the web views' cookies apart from the HTTP client's. */
const options = { iosCookieStore: 'webKit' } as const;

const inTurn = takeTurns();

/** The app's own requests don't need these cookies: without them a web page asks to sign in again. */
async function attempt(change: () => Promise<unknown>): Promise<void> {
  try {
    await inTurn(change);
  } catch (error) {
    console.warn('The cookies of the web views could not be changed', error);
  }
}

/** The cookies that the phone's own HTTP client would send to a URL, as a header. The app's requests don't use them. */
export const sentByPhone = (url: string): Promise<string> => CookieManager.getCookieHeader(url);

export const webViewCookies: WebViewCookies = {
  set: (url, cookie) =>
    attempt(() => {
      const expiry = cookieDate(cookie.expires);
      const expires = Number.isNaN(expiry) ? undefined : new Date(expiry).toISOString();
      return CookieManager.set(url, { ...cookie, expires }, options);
    }),
  remove: (url, name) => attempt(() => CookieManager.clearByName(url, name, options)),
  removeAll: () => attempt(() => CookieManager.clearAllStores()),
};
