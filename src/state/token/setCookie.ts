import { commerceConfig } from '@/framework/config/commerceConfig';
import { signInCookie } from '@/framework/storage/accountCookies';
import { writeCookie } from '@/framework/storage/sessionCookies';

/**
 * Sets a cookie that proves who the customer is. The next request carries it. The token store must hold that
 * customer's pair by then, or none.
 */
export const setCookie = (name: string, value: string): Promise<void> =>
  writeCookie(commerceConfig.variables.domain, signInCookie(name, value));
