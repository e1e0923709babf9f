import { cookieJar, type CookieMap, type CookieRecord } from '@/device/cookies';

import { signInCookieName } from './accountCookies';
import { forgetCustomer, writeCookie, writeSignInCookie } from './sessionCookies';
import { statusOf, valueOrStatus, type StorageStatus } from './status';

/** The cookie jar for hook templates. No operation rejects: a failure comes back as a status. */
export const cookieHelper = {
  getCookie(url: string): Promise<CookieMap | StorageStatus> {
    return valueOrStatus(() => cookieJar.get(url));
  },

  setCookie(url: string, cookie: CookieRecord): Promise<StorageStatus> {
    // The templates that sign a customer in have no token pair for them.
    const set = cookie.name.startsWith(signInCookieName) ? writeSignInCookie : writeCookie;
    return statusOf(() => set(url, cookie));
  },

  delete(url: string, name: string): Promise<StorageStatus> {
    return statusOf(() => cookieJar.remove(url, name));
  },

  deleteAll(): Promise<StorageStatus> {
    return statusOf(forgetCustomer);
  },

  /** Gives a cookie that the jar holds another value; `success` false when it holds none. */
  editValueCookie(
    url: string,
    { name, value }: { name: string; value: string },
  ): Promise<StorageStatus> {
    return valueOrStatus(async () => {
      const { [name]: cookie } = await cookieJar.get(url);
      if (!cookie) return { success: false };
      await writeCookie(url, {
        name,
        value,
        domain: cookie.domain,
        path: '/',
        expires: cookie.expires ?? '',
        secure: true,
        httpOnly: true,
      });
      return { success: true };
    });
  },
};
