import { cookieJar } from '@/device/cookies';
import { httpRequest, type HttpAnswer } from '@/device/http';

import { recordedSessionValues, watchForSignOut, writeCookie } from '../storage/sessionCookies';
import { fetcher } from './fetcher';
import type { FetchRequestOptions } from './types';

jest.mock('@/device/cookies', () => ({ cookieJar: { get: jest.fn() } }));
jest.mock('@/device/http', () => ({ httpRequest: jest.fn() }));
jest.mock('../storage/sessionCookies', () => ({
  recordedSessionValues: jest.fn(),
  watchForSignOut: jest.fn(),
  writeCookie: jest.fn(),
}));

const domain = 'https://store.example';
const url = `${domain}/api/sessions`;
const form = { 'Content-Type': 'application/x-www-form-urlencoded' };

const answerOf = (body: unknown, { status = 200, setCookie = [] as string[] } = {}) =>
  ({
    ok: status < 400,
    status,
    setCookie,
    text: async () => (typeof body === 'string' ? body : JSON.stringify(body)),
  }) as HttpAnswer;

const fillJar = (values: Record<string, string>) =>
  jest
    .mocked(cookieJar.get)
    .mockResolvedValue(
      Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { name, value }])),
    );

/** Sends the request and gives what reached the HTTP client. */
async function sent(options: FetchRequestOptions) {
  await fetcher({ url, env: { domain }, ...options });
  const [target, init] = jest.mocked(httpRequest).mock.lastCall!;
  return { target, ...init };
}

let log: jest.SpyInstance;

beforeEach(() => {
  log = jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(recordedSessionValues).mockResolvedValue({});
  jest.mocked(watchForSignOut).mockReturnValue(() => false);
  jest.mocked(writeCookie).mockReset().mockResolvedValue();
  jest.mocked(httpRequest).mockReset().mockResolvedValue(answerOf({}));
  fillJar({});
});
afterEach(() => log.mockRestore());

describe('cookies', () => {
  const signedIn = { a: '1', vtex_session: 'old', vtex_segment: 'g1' };
  const elsewhere = 'https://points.example/v1';

  test.each<[string, FetchRequestOptions, string | undefined]>([
    ['all of the jar', {}, 'a=1; vtex_session=old; vtex_segment=g1; '],
    ['not the ignored ones', { ignoreCookies: ['vtex_segment', 'vtex_session'] }, 'a=1; '],
    ['none', { withCookies: false }, undefined],
    ['none to another host', { url: elsewhere }, undefined],
    ['none to a host that only begins alike', { url: `${domain}.evil.example/` }, undefined],
    [
      'all where a template says so',
      { url: elsewhere, withCookies: true, ignoreCookies: ['vtex_session', 'vtex_segment'] },
      'a=1; ',
    ],
  ])('%s', async (_, options, header) => {
    fillJar(signedIn);
    const { headers, cookies } = await sent(options);
    expect(headers?.Cookie).toBe(header);
    expect(cookies).toBe('omit');
  });

  test("a recorded session takes the place of the jar's, and of nothing else", async () => {
    jest
      .mocked(recordedSessionValues)
      .mockResolvedValue({ vtex_session: 's2', vtex_segment: 'g2' });
    fillJar({ a: '1', vtex_session: 'old' });
    expect((await sent({})).headers?.Cookie).toBe('a=1; vtex_session=s2; ');
  });
});

describe('body and headers', () => {
  const variables = { page: 1, term: 'a b', locale: 'es-CO' };

  test.each<[string, FetchRequestOptions, string, string | undefined]>([
    [
      'a document, without the locale',
      { query: 'query { a }', variables },
      url,
      '{"query":"query { a }","variables":{"page":1,"term":"a b"}}',
    ],
    ['JSON, with the locale', { variables }, url, '{"page":1,"term":"a b","locale":"es-CO"}'],
    ['nothing for a locale alone', { variables: { locale: 'es-CO' } }, url, undefined],
    ['a form', { headerOptions: form, variables }, url, 'page=1&term=a%20b'],
    ['an empty form', { headerOptions: form }, url, ''],
    [
      'what a form holds beside texts',
      { headerOptions: form, variables: { 'ñ&': 'x=y', input: { page: 1 }, gone: undefined } },
      url,
      '%C3%B1%26=x%3Dy&input=%7B%22page%22%3A1%7D',
    ],
    [
      'a form in the URL',
      { method: 'GET', headerOptions: form, variables },
      `${url}?page=1&term=a%20b`,
      undefined,
    ],
    [
      'a form after other values',
      { method: 'GET', headerOptions: form, variables, url: `${url}?sc=1` },
      `${url}?sc=1&page=1&term=a%20b`,
      undefined,
    ],
    ['a GET without a body', { method: 'GET', variables }, url, undefined],
  ])('%s', async (_, options, target, body) => {
    expect(await sent(options)).toMatchObject({ target, method: options.method ?? 'POST', body });
  });

  test("a template's headers replace the usual ones and stay its own", async () => {
    expect((await sent({ variables })).headers).toEqual({
      Accept: 'application/json',
      'Content-Type': 'application/json',
      'Accept-Language': 'es-CO',
      Cookie: '',
    });
    const headerOptions = Object.freeze({ Accept: 'text/plain' });
    expect((await sent({ headerOptions })).headers).toEqual({ Accept: 'text/plain', Cookie: '' });
  });
});

test.each<[string, FetchRequestOptions, boolean | undefined]>([
  ['a GraphQL query', { query: 'query search { mutations: products { id } }' }, true],
  ['a mutation', { query: 'fragment A on B { c }\n mutation add { add { ...A } }' }, false],
  ['a marked template', { reads: true }, true],
  ['another request', {}, undefined],
])('whether %s only reads', async (_, options, reads) => {
  expect((await sent(options)).reads).toBe(reads);
});

describe("the answer's cookies", () => {
  const setCookie = [
    'checkout.vtex.com = __ofid=3f2a ; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Path=/',
    'b=2; secure',
    'rubbish',
  ];
  const options = { url, env: { domain }, getHeaderCookies: true };
  const common = { path: '/', version: '1', secure: true, httpOnly: true };

  test('are stored when the template asks for it', async () => {
    jest.mocked(httpRequest).mockResolvedValue(answerOf({ id: 1 }, { setCookie }));
    expect(await fetcher(options)).toEqual({ id: 1, cookies: setCookie.join(', ') });
    expect(jest.mocked(writeCookie).mock.calls).toEqual([
      [
        url,
        {
          ...common,
          name: 'checkout.vtex.com',
          value: '__ofid=3f2a',
          expires: 'Wed, 21 Oct 2026 07:28:00 GMT',
        },
      ],
      [url, { ...common, name: 'b', value: '2', expires: '' }],
    ]);
  });

  test('stay out of the jar otherwise, and when the customer has signed out meanwhile', async () => {
    jest.mocked(httpRequest).mockResolvedValue(answerOf({ id: 1 }, { setCookie }));
    expect(await fetcher({ ...options, getHeaderCookies: false })).toMatchObject({ id: 1 });
    jest.mocked(watchForSignOut).mockReturnValue(() => true);
    expect(await fetcher(options)).toBeUndefined();
    expect(writeCookie).not.toHaveBeenCalled();
  });
});

test('answers nothing when no answer came, when it is no JSON, and without a URL', async () => {
  jest.mocked(httpRequest).mockRejectedValueOnce(new TypeError('Network request failed'));
  expect(await fetcher({ url, env: { domain } })).toBeUndefined();
  jest.mocked(httpRequest).mockResolvedValueOnce(answerOf('<html>Bienvenido al wifi</html>'));
  expect(await fetcher({ url, env: { domain } })).toBeUndefined();
  jest.mocked(httpRequest).mockClear();
  expect(await fetcher({ env: { domain }, variables: { accesskey: '123456' } })).toBeUndefined();
  expect(httpRequest).not.toHaveBeenCalled();
});

test('logs the unfilled URL and no values', async () => {
  fillJar({ vtex_session: 'secret-token' });
  await sent({
    url: `${url}?email=ana@example.com`,
    loggedUrl: '{domain}/api/sessions?email={email}',
    variables: { password: 'secret-word' },
    headerOptions: { 'X-VTEX-API-AppToken': 'secret-key' },
  });
  expect(log.mock.calls).toEqual([
    ['Current Domain', domain, '{domain}/api/sessions?email={email}'],
    ['Query:', '{domain}/api/sessions?email={email}'],
  ]);
});

test('a request that hangs is given up when the template’s patience ends', async () => {
  jest.useFakeTimers();
  jest.mocked(httpRequest).mockImplementation(
    (_, init) =>
      new Promise((_resolve, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new Error('given up')));
      }),
  );
  const answer = fetcher({ url, env: { domain }, patience: 15_000 });
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await answer).toBeUndefined();
  jest.useRealTimers();
});
