import { commerceConfig } from '@/framework/config/commerceConfig';
import { writeCookie } from '@/framework/storage/sessionCookies';

/** Sets a cookie for all hosts of the commerce account, web pages inside the app included. */
export function writeAccountCookie(name: string, value: string, expires: string): Promise<void> {
  const { domain } = commerceConfig.variables;
  return writeCookie(domain, {
    name,
    value,
    domain: `.${new URL(domain).hostname}`,
    path: '/',
    version: '1',
    expires,
  });
}
