import type { CookieMap } from '@/device/cookies';

const names = ['VtexIdclientAutCookie_norvanta', 'vtex_session', 'vtex_segment'];

/** The header for services that need to know who shops and where. The account's other cookies are none of their business. */
export const shopperCookies = (jar: CookieMap): string =>
  names.flatMap((name) => (jar[name] ? `${name}=${jar[name].value}` : [])).join('; ');
