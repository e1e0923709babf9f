/*
 * Checks which cookies are taken over from a stubbed header of the phone's HTTP client, and what
 * storage holds afterwards.
 */
import CookieManager from '@preeternal/react-native-cookie-manager';

import { storage } from '../storage';
import { cookiesLeftBehind, tokensInDoubt } from './leftBehind';

test('takes the platform’s cookies alone, notes the tokens, and leaves no session to be read', async () => {
  await storage.setItem('vtexSession', '{"name":"vtex_session","value":"s1"}');
  const header =
    'vtex_session=s1; _ga=1; checkout.vtex.com=__ofid=c1; VtexIdclientAutCookie_n=t1; ';
  // Here "_ga" is not the platform's, "=x" has no name, and the second vtex_session comes too
  // late: s1 stays, s0 goes.
  jest.spyOn(CookieManager, 'getCookieHeader').mockResolvedValue(`${header}=x; vtex_session=s0`);

  const cookies = await cookiesLeftBehind('https://shop.example');
  expect(cookies.map(({ name, value }) => [name, value])).toEqual([
    ['vtex_session', 's1'],
    ['checkout.vtex.com', '__ofid=c1'],
    ['VtexIdclientAutCookie_n', 't1'],
  ]);
  expect(await storage.getItem('vtexSession')).toBeNull();
  expect(await storage.getItem(tokensInDoubt)).not.toBeNull();
});
