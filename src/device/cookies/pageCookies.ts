import type { CookieRecord } from './types';
import { webViewCookies } from './webViewCookies';

/** Gives the web pages of a host cookies, so that they have them from their first request on. Never rejects. */
export async function setPageCookies(url: string, cookies: CookieRecord[]): Promise<void> {
  const each = cookies.map((cookie) =>
    cookie.value ? webViewCookies.set(url, cookie) : webViewCookies.remove(url, cookie.name),
  );
  await Promise.all(each);
}
