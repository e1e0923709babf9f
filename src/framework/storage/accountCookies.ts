import type { CookieRecord } from '@/device/cookies';

import { commerceConfig } from '../config/commerceConfig';

const shared = { path: '/', version: '1' };

/** A cookie for all hosts of the commerce account, web pages inside the app included. */
export const accountCookie = (name: string, value: string, expires: string): CookieRecord => ({
  ...shared,
  name,
  value,
  domain: `.${new URL(commerceConfig.variables.domain).hostname}`,
  expires,
});

/** The cookie `vtex_session` or `vtex_segment`: who shops, and where. */
export const sessionCookie = (name: string, value: string): CookieRecord =>
  accountCookie(name, value, '2090-09-18T12:30:00.00-05:00');

/** The name of the cookie of a sign-in. Others have "_" and the account's name or id behind it. */
export const signInCookieName = 'VtexIdclientAutCookie';

/** The cookie that proves to the platform who the customer is. The platform decides for how long it holds. */
export const signInCookie = (name: string, value: string): CookieRecord => ({
  ...shared,
  name,
  value,
  expires: '2099-05-30T12:30:00.00-05:00',
  secure: true,
  httpOnly: true,
});
