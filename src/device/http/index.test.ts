import { httpRequest, type HttpInit } from '.';
import { cookieJar } from '../cookies';

const shop = 'https://shop.example';

interface Answer {
  status?: number;
  headers?: Record<string, string>;
  text?: string;
}

interface Sent {
  url: string;
  method?: string;
  body?: string;
  headers: Record<string, string>;
}

/** Answers the requests in turn; gives what was sent. */
function serve(...answers: Answer[]): Sent[] {
  const sent: Sent[] = [];
  const send = async (url: string, init: Omit<Sent, 'url'>) => {
    sent.push({ url, ...init });
    const { status = 200, headers = {}, text = '' } = answers.shift()!;
    return { status, ok: status < 300, headers: new Headers(headers), text: async () => text };
  };
  globalThis.fetch = send as unknown as typeof fetch;
  return sent;
}

beforeEach(() => cookieJar.removeAll());

test.each<[string, HttpInit, string | undefined, string]>([
  ['the jar', {}, 'a=1; b=x=y', 'a,b,new,other'],
  ["the caller's own header", { headers: { Cookie: 'c=3; ' } }, 'c=3; ', 'a,b,new,other'],
  ['no cookies', { cookies: 'omit' }, undefined, 'a,b'],
  ["the caller's alone", { cookies: 'omit', headers: { Cookie: '' } }, '', 'a,b'],
])('travels with %s', async (_, init, sent, kept) => {
  await cookieJar.take(shop, ['a=1', 'b=x=y']);
  await cookieJar.take('https://other.example', ['a=other']);
  const requests = serve({
    headers: {
      'Set-Cookie': 'new=1; Expires=Wed, 21 Oct 2099 07:28:00 GMT; Path=/, other=2; Path=/',
    },
    text: '{"x":1}',
  });

  const answer = await httpRequest(`${shop}/api`, init);
  expect(requests[0]?.headers.Cookie).toBe(sent);
  expect(answer.setCookie).toEqual([
    'new=1; Expires=Wed, 21 Oct 2099 07:28:00 GMT; Path=/',
    'other=2; Path=/',
  ]);
  expect(await answer.json()).toEqual({ x: 1 });
  expect(Object.keys(await cookieJar.get(shop)).join()).toBe(kept);
});

test('an error status is an answer', async () => {
  serve({ status: 500, text: 'no' });
  const answer = await httpRequest(shop);
  expect([answer.ok, answer.status, await answer.text()]).toEqual([false, 500, 'no']);
});

test('what a service says null of is missing in its answer', async () => {
  serve({ text: '{"a":null,"b":[null,{"c":null,"d":0}]}' });
  expect(Object.entries(await (await httpRequest(shop)).json())).toEqual([['b', [{ d: 0 }]]]);
});

describe('redirects', () => {
  const post = { method: 'POST', body: '{}', headers: { Authorization: 'secret', Cookie: 'a=1' } };

  test('are followed with the cookies that they set', async () => {
    const requests = serve(
      { status: 302, headers: { Location: '/home', 'Set-Cookie': 'signed=in; Path=/' } },
      { text: 'welcome' },
    );
    const answer = await httpRequest(`${shop}/login`, { method: 'POST', body: '{}' });
    expect(await answer.text()).toBe('welcome');
    expect(requests[1]).toMatchObject({
      url: `${shop}/home`,
      method: 'GET',
      body: undefined,
      headers: { Cookie: 'signed=in' },
    });
  });

  test('take neither cookies nor other headers to another host', async () => {
    const requests = serve({ status: 307, headers: { Location: 'https://evil.example/' } }, {});
    await httpRequest(shop, post);
    expect(requests[1]).toMatchObject({ url: 'https://evil.example/', method: 'POST', body: '{}' });
    expect(requests[1]?.headers).not.toHaveProperty('Cookie');
    expect(requests[1]?.headers).not.toHaveProperty('Authorization');
  });

  test('end somewhere', async () => {
    serve(...Array.from({ length: 20 }, () => ({ status: 301, headers: { Location: shop } })));
    await expect(httpRequest(shop)).rejects.toThrow('Too many redirects');
  });
});

describe('without an answer', () => {
  const silence = () => {
    globalThis.fetch = () => new Promise(() => {});
  };

  test('the request ends when the caller gives up', async () => {
    silence();
    const caller = new AbortController();
    const request = httpRequest(shop, { signal: caller.signal });
    caller.abort();
    await expect(request).rejects.toMatchObject({ name: 'AbortError' });
    await expect(httpRequest(shop, { signal: caller.signal })).rejects.toThrow();
  });

  test('or after a minute', async () => {
    jest.useFakeTimers();
    silence();
    const request = expect(httpRequest(shop)).rejects.toThrow('The request was given up');
    jest.advanceTimersByTime(60_000);
    await request;
    jest.useRealTimers();
  });
});
