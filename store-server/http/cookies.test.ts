import { readCookies, writeCookies } from './cookies';

test.each([
  [{ cookie: 'a=1; checkout=__ofid=x; ' }, { a: '1', checkout: '__ofid=x' }],
  [{ cookie: 'a=1', 'x-store-cookie': 'a=2' }, { a: '2' }],
  // The app's jar is empty: what the browser holds doesn't count.
  [{ cookie: 'a=1', 'x-store-cookie': '' }, {}],
  [{}, {}],
])('%j holds the cookies %j', (headers, cookies) => {
  expect(readCookies(headers)).toEqual(cookies);
});

test('cookies go out for browsers and for their scripts, whom only ASCII reaches', () => {
  const cookies = ['a=ñ; Path=/', 'b=2; Expires=Wed, 21 Oct 2026 07:28:00 GMT'];
  const headers = writeCookies(cookies);
  expect(headers['Set-Cookie']).toEqual(cookies);
  expect(headers['X-Store-Set-Cookie']).toMatch(/^[ -~]+$/);
  expect(JSON.parse(String(headers['X-Store-Set-Cookie']))).toEqual(cookies);
});
