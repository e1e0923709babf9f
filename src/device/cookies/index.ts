/*
 * Joins the storages, the web views' cookies and those left behind into the one jar that the app
 * shares.
 */
import { protectedStorage } from '../protectedStorage';
import { settings } from '../settings';
import { storage } from '../storage';
import { createCookieJar } from './createCookieJar';
import { cookiesLeftBehind } from './leftBehind';
import { webViewCookies } from './webViewCookies';

export type { CookieJar, CookieMap, CookieRecord } from './types';
export { cookieText } from './cookieText';
export { tokensInDoubt } from './leftBehind';
export { setPageCookies } from './pageCookies';

/**
 * Only the setting's origin counts, without path or trailing slash; one that is no absolute URL
 * throws as this module loads.
 */
export const cookieJar = createCookieJar({
  storage,
  protectedStorage,
  webViewCookies,
  cookiesLeftBehind,
  account: new URL(settings.NORVANTA_DOMAIN).origin,
});
