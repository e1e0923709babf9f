import type { CookieMap } from '@/device/cookies';

const names = ['VtexIdclientAutCookie_norvanta', 'vtex_session', 'vtex_segment'];

const headerOf = (jar: CookieMap, isWanted: (name: string) => boolean): string =>
  Object.values(jar)
    .flatMap(({ name, value }) => (isWanted(name) ? `${name}=${value}` : []))
    .join('; ');

/** The header for services that need to know who shops and where. They don't get the account's other cookies. */
export const shopperCookies = (jar: CookieMap): string =>
  headerOf(jar, (name) => names.includes(name));

/** The header for services that ask for all cookies of the account. */
export const allCookies = (jar: CookieMap): string => headerOf(jar, () => true);
