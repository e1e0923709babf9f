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
  serve({ status: 404, text: 'no' });
  const answer = await httpRequest(shop);
  expect([answer.ok, answer.status, await answer.text()]).toEqual([false, 404, 'no']);
});

test('a platform that is down is asked no more than usual until it answers', async () => {
  const requests = serve(...[503, 503, 503, 200, 503, 200].map((status) => ({ status })));
  const heard: number[][] = [];
  for (const page of [1, 2, 3, 4]) {
    const { status } = await httpRequest(`${shop}/orders?page=${page}`);
    heard.push([status, requests.length]);
  }
  expect(heard).toEqual([
    [503, 2],
    [503, 3],
    [200, 4],
    [200, 6],
  ]);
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
    const loop = { status: 301, headers: { Location: shop } };
    const requests = serve(...Array(30).fill(loop));
    await expect(httpRequest(shop)).rejects.toThrow('Too many redirects');
    expect(requests).toHaveLength(11);
  });
});

describe('on a weak signal', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  /** After how many seconds an answer begins and ends, or its connection breaks. */
  interface Way {
    begins?: number;
    ends?: number;
    breaks?: number;
    text?: string;
    status?: number;
  }

  let services = 0;

  /**
   * Sends a request to another service each time, whose answers come so. Each has its number for a body and sets a cookie of
   * that name.
   */
  async function send(init: HttpInit, ways: Way[]) {
    const begin = Date.now();
    const since = () => Math.round((Date.now() - begin) / 1000);
    const signals: AbortSignal[] = [];
    const sentAt: number[] = [];
    globalThis.fetch = (async (_url: string, { signal }: { signal: AbortSignal }) => {
      const { begins, ends = begins, breaks, text, status = 200 } = ways[sentAt.length]!;
      sentAt.push(since());
      signals.push(signal);
      const number = String(sentAt.length);
      const sent = Date.now();
      const until = (seconds = Infinity) =>
        new Promise<void>((resolve, reject) => {
          const wait = (to: number, act: () => void) =>
            to < Infinity && setTimeout(act, sent + to * 1000 - Date.now());
          wait(seconds, resolve);
          wait(breaks ?? Infinity, () => reject(new TypeError('The connection was lost')));
        });
      await until(begins);
      return {
        status,
        ok: status < 300,
        headers: new Headers({ 'Set-Cookie': `from${number}=1; Path=/` }),
        text: () => until(ends).then(() => text ?? number),
      };
    }) as unknown as typeof fetch;
    const outcome = httpRequest(`${shop}/${++services}`, init).then(
      async (answer) => `${answer.ok ? await answer.text() : answer.status} after ${since()}`,
      (error: Error) => `${error.message} after ${since()}`,
    );
    return { outcome, sentAt, signals };
  }

  const silence = {};
  const post = { method: 'POST', body: '{}' };
  const lost = 'The connection was lost';
  const givenUp = 'The request was given up';

  test.each<[string, HttpInit, Way[], number[], string, string]>([
    ['a lost read is sent again', {}, [{ breaks: 1 }, { begins: 1 }], [0, 1], '2 after 2', '2'],
    ['and only once', {}, [{ breaks: 1 }, { breaks: 2 }], [0, 1], `${lost} after 3`, ''],
    ['a silent one too', {}, [silence, { begins: 1 }], [0, 4], '2 after 5', '2'],
    ['and ends', {}, [silence, silence], [0, 4], `${givenUp} after 20`, ''],
    ['the first answer counts', {}, [{ begins: 6 }, { begins: 3 }], [0, 4], '1 after 6', '1'],
    ['a broken one does not', {}, [{ breaks: 6 }, { begins: 3 }], [0, 4], '2 after 7', '2'],
    ['what arrives is left alone', {}, [{ begins: 3, ends: 50 }], [0], '1 after 50', '1'],
    [
      'unless it breaks',
      {},
      [{ begins: 1, ends: 50, breaks: 30 }, { begins: 1 }],
      [0, 30],
      '2 after 31',
      '1,2',
    ],
    [
      'of which some phones only give a part',
      {},
      [
        { begins: 1, text: '{"list":[{"id":' },
        { begins: 1, text: '{}\n' },
      ],
      [0, 1],
      '{}\n after 2',
      '1,2',
    ],
    [
      'what a service has lost is asked for again',
      {},
      [{ begins: 1, status: 500 }, { begins: 1 }],
      [0, 1],
      '2 after 2',
      '1,2',
    ],
    [
      'and only once',
      {},
      [
        { begins: 1, status: 502 },
        { begins: 1, status: 503 },
      ],
      [0, 1],
      '503 after 2',
      '1,2',
    ],
    [
      'it may lose the first answer late',
      {},
      [{ begins: 6, status: 504 }, { begins: 3 }],
      [0, 4],
      '2 after 7',
      '1,2',
    ],
    ['any other failure is an answer', {}, [{ begins: 1, status: 429 }], [0], '429 after 1', '1'],
    [
      'nor is a change that a service has lost',
      post,
      [{ begins: 1, status: 500 }],
      [0],
      '500 after 1',
      '1',
    ],
    ['a lost change is not sent again', post, [{ breaks: 1 }], [0], `${lost} after 1`, ''],
    ['nor a silent one', post, [silence], [0], `${givenUp} after 60`, ''],
    [
      'a POST that only reads is',
      { ...post, reads: true },
      [silence, { begins: 1 }],
      [0, 4],
      '2 after 5',
      '2',
    ],
  ])('%s', async (_, init, ways, times, result, cookies) => {
    const { outcome, sentAt } = await send(init, ways);
    await jest.advanceTimersByTimeAsync(70_000);
    expect(await outcome).toBe(result);
    expect(sentAt).toEqual(times);
    // An answer that comes too late leaves no cookies.
    const kept = Object.keys(await cookieJar.get(shop));
    expect(kept.map((name) => name.replace('from', '')).join()).toBe(cookies);
  });

  test('who gives up ends both', async () => {
    const caller = new AbortController();
    const { outcome, signals } = await send({ signal: caller.signal }, [silence, silence]);
    await jest.advanceTimersByTimeAsync(5000);
    caller.abort();
    expect(await outcome).toBe(`${givenUp} after 5`);
    expect(signals.map(({ aborted }) => aborted)).toEqual([true, true]);
    await expect(httpRequest(shop, { signal: caller.signal })).rejects.toThrow(givenUp);
  });

  test('nobody asks again for a customer who has signed out', async () => {
    const { outcome, sentAt } = await send({}, [silence]);
    await cookieJar.removeAll();
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await outcome).toBe(`${givenUp} after 20`);
    expect(sentAt).toEqual([0]);
  });

  test('a service’s answers pay for its repeats after silence, so that none is asked for everything twice for long', async () => {
    let sent = 0;
    const lost = new Set<string>();
    globalThis.fetch = (async (url: string) => {
      sent++;
      const isLost = url.endsWith('lost once') && !lost.delete(url) && lost.add(url);
      if (isLost || url.endsWith('silent')) return new Promise(() => {});
      return { status: 200, ok: true, headers: new Headers(), text: async () => '' };
    }) as unknown as typeof fetch;
    const repeats = async (count: number, read: (id: number) => Promise<unknown>) => {
      sent = 0;
      const outcomes = Promise.allSettled(Array.from({ length: count }, (_, id) => read(id)));
      await jest.advanceTimersByTimeAsync(20_000);
      await outcomes;
      return sent - count;
    };
    const order = (answer: string) => (id: number) =>
      httpRequest(`${shop}/api/oms/user/orders/${id}?${answer}`);
    const graphql = (name: string) => () =>
      httpRequest(`${shop}/_v/private/graphql/v1?silent`, {
        method: 'POST',
        body: JSON.stringify({ query: `query ${name} { id }` }),
        reads: true,
      });
    const inTurn = async (count: number, read: (id: number) => Promise<unknown>) => {
      const repeated = [];
      for (let id = 0; id < count; id++) repeated.push(await repeats(1, read));
      return repeated.join('');
    };
    await repeats(100, order('answered'));
    expect(await inTurn(4, order('silent'))).toBe('1110');
    await repeats(5, order('answered'));
    // A connection dies under all that is under way. What this costs is paid later.
    expect(await repeats(4, order('silent'))).toBe(4);
    await repeats(19, order('answered'));
    expect(await repeats(1, order('silent'))).toBe(0);
    await repeats(1, order('answered'));
    expect(await inTurn(2, order('silent'))).toBe('10');

    // A service that answers the second time isn't slow.
    await repeats(5, order('answered'));
    for (let times = 0; times < 3; times++) expect(await repeats(4, order('lost once'))).toBe(4);

    // Nobody else pays for that.
    expect(await inTurn(4, graphql('orders'))).toBe('1110');
    expect(await repeats(1, graphql('products'))).toBe(1);
  });
});
