/*
 * Holds checkExpirationCookie to its boundary, one calendar month before the end of a token, and
 * parseJwt to what it can and can't decode. The tokens are put together by hand with a dummy head
 * and signature, which parseJwt never looks at. A faked clock lets each case stand exactly on the
 * boundary.
 */
import { checkExpirationCookie } from './checkExpirationCookie';
import { parseJwt } from './parseJwt';

const tokenOf = (claims: unknown) =>
  `h.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.s`;
/**
 * Months count from 0, so 5 is June. Dates are local, as `setMonth` is in the code under test, and
 * `exp` is in seconds.
 */
const endingAt = (...date: [number, number, number, number]) =>
  tokenOf({ exp: new Date(...date).getTime() / 1000 });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a token is renewed from one calendar month before its end, on the clock of the phone', () => {
  const cases: [string, Date][] = [
    [endingAt(2027, 5, 20, 12), new Date(2027, 4, 20, 12)],
    [endingAt(2027, 0, 20, 12), new Date(2026, 11, 20, 12)],
    // February lacks the day, and March goes on counting.
    [endingAt(2027, 2, 31, 12), new Date(2027, 2, 3, 12)],
    [endingAt(2028, 2, 31, 12), new Date(2028, 2, 2, 12)],
  ];
  for (const [token, renewal] of cases) {
    // One millisecond earlier the token still lasts; at the boundary itself it is due, since the
    // comparison is `>=`.
    jest.setSystemTime(renewal.getTime() - 1);
    expect(checkExpirationCookie(token)).toBe(false);
    jest.setSystemTime(renewal);
    expect(checkExpirationCookie(token)).toBe(true);
  }
});

test('without a token there is none to last, and one without an end lasts', () => {
  expect(checkExpirationCookie(null)).toBe(true);
  expect(checkExpirationCookie('')).toBe(true);
  // `JSON.stringify` drops an undefined `exp`, so that case has no claim at all.
  for (const exp of [undefined, null, 'soon']) {
    expect(checkExpirationCookie(tokenOf({ exp }))).toBe(false);
  }
});

test('the payload is read as UTF-8 in the alphabet of addresses, or else not quoted', () => {
  const claims = { name: 'Señora Ñáñez ¿>>>?', city: '🏙' };
  const token = tokenOf(claims);
  // Makes sure that the sample needs the alphabet of addresses; otherwise the replacement of `-`
  // and `_` would go untested.
  expect(token).toMatch(/[-_]/);
  expect(parseJwt(token)).toEqual(claims);
  for (const damaged of ['secret', 'h.secret', `h.${btoa('secret')}.s`]) {
    expect(() => parseJwt(damaged)).toThrow(/^The token has no readable payload$/);
  }
});
