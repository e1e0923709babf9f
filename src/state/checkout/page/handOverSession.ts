import { cookieText, setPageCookies, type CookieRecord } from '@/device/cookies';
import { settings } from '@/device/settings';
import { codeOf } from '@/framework/utilities/codeOf';
import { cartCookie } from '@/state/session/cartCookie';
import { loadCookies } from '@/state/token/loadCookies';

const webStore = new URL(settings.NORVANTA_WEB_STORE);

/** The cookies by which the web store knows the cart, the customer, and where they shop. */
const names = [
  'checkout.vtex.com',
  'VtexIdclientAutCookie_norvanta',
  'vtex_session',
  'vtex_segment',
] as const;

export type PageCookies = Record<(typeof names)[number], CookieRecord>;

/**
 * Lets the web store's pages inside the app know who shops: they have the cookies from their first request on. One
 * that the app lacks is empty there, so that nothing of an earlier customer is left. `orderFormId` is the cart that
 * they show; without it that of the app's own cookie.
 */
export async function handOverSession(orderFormId?: string): Promise<PageCookies> {
  const { cookiesResponse } = await loadCookies();
  const known = orderFormId
    ? { ...cookiesResponse, 'checkout.vtex.com': cartCookie(orderFormId) }
    : cookiesResponse;
  const cookies = names.map((name) => ({
    name,
    value: known[name]?.value ?? '',
    domain: webStore.hostname,
    path: '/',
    secure: webStore.protocol === 'https:',
  }));
  await setPageCookies(webStore.href, cookies);
  return Object.fromEntries(cookies.map((cookie) => [cookie.name, cookie])) as PageCookies;
}

/** Code that sets cookies on the page where it runs. */
export const setCookies = (...cookies: CookieRecord[]): string =>
  cookies.map((cookie) => `document.cookie = ${codeOf(cookieText(cookie))};`).join('\n');
