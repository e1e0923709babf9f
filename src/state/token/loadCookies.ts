import { cookieJar, type CookieMap } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';

interface AccountCookies {
  /** Proves who the customer is; nothing when nobody has signed in. */
  VtexIdclientAutCookie?: string;
  /** All cookies of the commerce account. */
  cookiesResponse: CookieMap;
}

export async function loadCookies(): Promise<AccountCookies> {
  const cookiesResponse = await cookieJar.get(commerceConfig.variables.domain);
  // Of these two, a sign-in by code sets the second alone.
  const { VtexIdclientAutCookie, VtexIdclientAutCookie_norvanta } = cookiesResponse;
  const cookie = VtexIdclientAutCookie ?? VtexIdclientAutCookie_norvanta;
  return { VtexIdclientAutCookie: cookie?.value, cookiesResponse };
}
