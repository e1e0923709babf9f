import type { CookieMap } from '@/device/cookies';

const names = ['VtexIdclientAutCookie_norvanta', 'vtex_session', 'vtex_segment'];

const headerOf = (jar: CookieMap, isWanted: (name: string) => boolean): string =>
  Object.values(jar)
    .flatMap(({ name, value }) => (isWanted(name) ? `${name}=${value}` : []))
    .join('; ');

/** The header for services that need to know who shops and where. The account's other cookies are none of their business. */
export const shopperCookies = (jar: CookieMap): string =>
  headerOf(jar, (name) => names.includes(name));

/** The header for services that ask for all cookies of the account. */
export const allCookies = (jar: CookieMap): string => headerOf(jar, () => true);
