import { storage } from '../storage';
import { parseSetCookie } from './parseSetCookie';
import type { CookieRecord } from './types';
import { sentByPhone } from './webViewCookies';

/** Under this key stands that the tokens on the phone can be those of a customer who has signed out. */
export const tokensInDoubt = 'tokens-in-doubt';

const isPlatforms = ({ name }: CookieRecord) =>
  name.startsWith('VtexIdclientAutCookie') ||
  ['vtex_session', 'vtex_segment', 'checkout.vtex.com'].includes(name);

/**
 * What a version of the app that had no jar has left of the platform's cookies. It left them to the phone's HTTP client,
 * and the tokens where they were when its customer signed out.
 */
export async function cookiesLeftBehind(url: string): Promise<CookieRecord[]> {
  // It kept a copy of the session's cookie where anybody who holds the phone can read it.
  await storage.removeItem('vtexSession');
  await storage.setItem(tokensInDoubt, 'true');
  const sent = (await sentByPhone(url)).split(';').map(parseSetCookie);
  const cookies = sent.filter((cookie) => cookie !== undefined).filter(isPlatforms);
  // Of two with one name servers heed the first.
  return cookies.filter(({ name }, at) => cookies.findIndex((one) => one.name === name) === at);
}
