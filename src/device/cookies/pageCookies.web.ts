import { cookieText } from './cookieText';
import type { setPageCookies as setOnPhone } from './pageCookies';

/** A browser lets the app write for its own host alone. */
export const setPageCookies: typeof setOnPhone = async (url, cookies) => {
  if (new URL(url).origin !== location.origin) return;
  for (const cookie of cookies) document.cookie = cookieText(cookie);
};
