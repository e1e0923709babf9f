import { protectedStorage } from '../protectedStorage';
import { settings } from '../settings';
import { storage } from '../storage';
import { createCookieJar } from './createCookieJar';
import { webViewCookies } from './webViewCookies';

export type { CookieJar, CookieMap, CookieRecord } from './types';
export { cookieText } from './cookieText';
export { setPageCookies } from './pageCookies';

export const cookieJar = createCookieJar({
  storage,
  protectedStorage,
  webViewCookies,
  trustedOrigin: new URL(settings.NORVANTA_DOMAIN).origin,
});
