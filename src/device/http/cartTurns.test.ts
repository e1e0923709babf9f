import { httpRequest, type HttpInit } from '.';

const shop = 'https://shop.example';

describe('changes of one cart', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const cart = (id: string) => `${shop}/api/checkout/pub/orderForm/${id}`;
  const noteOf = (id: string) => `${cart(id)}/attachments/openTextField`;
  const graphql = `${shop}/_v/private/graphql/v1`;
  const post = (body: object): HttpInit => ({ method: 'POST', body: JSON.stringify(body) });
  const note = post({ value: 'Tocar' });
  const query = 'mutation addToCart($orderFormId: ID) { addToCart }';

  /** Seconds after the beginning. */
  interface Request {
    url?: string;
    init?: HttpInit;
    /** How long the answer takes, or the connection holds; for ever without either. */
    answers?: number;
    breaks?: number;
    givenUpAt?: number;
  }

  /** Sends all requests at once. Gives when each left, and when each caller heard of its end. */
  async function send(...requests: Request[]) {
    const begin = Date.now();
    const now = () => (Date.now() - begin) / 1000;
    const leftAt: (number | undefined)[] = requests.map(() => undefined);
    const endedAt: number[] = [];
    globalThis.fetch = (async (_url: string, init: { signal: AbortSignal; headers: object }) => {
      const place = Number((init.headers as Record<string, string>).Place);
      leftAt[place] = now();
      const { answers, breaks } = requests[place]!;
      await new Promise<void>((resolve, reject) => {
        init.signal.addEventListener('abort', reject);
        if (answers) setTimeout(resolve, answers * 1000);
        if (breaks) setTimeout(reject, breaks * 1000);
      });
      return { status: 200, ok: true, headers: new Headers(), text: async () => '' };
    }) as unknown as typeof fetch;
    requests.forEach(({ url = noteOf('a1'), init = note, givenUpAt }, place) => {
      const caller = new AbortController();
      if (givenUpAt === 0) caller.abort();
      else if (givenUpAt) setTimeout(() => caller.abort(), givenUpAt * 1000);
      const headers = { Place: String(place) };
      const end = () => void (endedAt[place] = now());
      httpRequest(url, { ...init, headers, signal: caller.signal }).then(end, end);
    });
    await jest.advanceTimersByTimeAsync(100_000);
    return { leftAt, endedAt };
  }

  test.each<[string, Request, number]>([
    ['a change by its path waits', {}, 3],
    [
      'so does a mutation',
      { url: graphql, init: post({ query, variables: { orderFormId: 'a1' } }) },
      3,
    ],
    ['a read does not', { url: cart('a1'), init: {} }, 0],
    [
      'nor does a query',
      { url: graphql, init: post({ query: 'query cart', variables: { orderFormId: 'a1' } }) },
      0,
    ],
    ['nor another cart', { url: noteOf('b2') }, 0],
    [
      'nor a mutation of that',
      { url: graphql, init: post({ query, variables: { orderFormId: 'b2' } }) },
      0,
    ],
    ['nor what changes no cart', { url: `${shop}/api/sessions` }, 0],
  ])('%s', async (_, next, expected) => {
    const { leftAt } = await send({ answers: 3 }, { answers: 1, ...next });
    expect(leftAt).toEqual([0, expected]);
  });

  test.each<[string, Request[], (number | undefined)[]]>([
    ['in the order of their calls', [{ answers: 3 }, { answers: 2 }, { answers: 1 }], [0, 3, 5]],
    ['after a lost one at once', [{ breaks: 2 }, { answers: 1 }], [0, 2]],
    ['after a silent one once the platform has given it up', [{}, { answers: 1 }], [0, 12]],
    ['then too when its caller has given up earlier', [{ givenUpAt: 4 }, { answers: 1 }], [0, 12]],
    [
      'not earlier when one between is given up, which is never sent',
      [{ answers: 5 }, { givenUpAt: 1 }, { answers: 1 }],
      [0, undefined, 5],
    ],
    [
      'without one that was given up before its call, which ends at once',
      [{ answers: 5 }, { givenUpAt: 0 }, { answers: 1 }],
      [0, undefined, 5],
    ],
  ])('leave %s', async (_, requests, expected) => {
    const { leftAt, endedAt } = await send(...requests);
    expect(leftAt).toEqual(expected);
    requests.forEach(({ givenUpAt }, place) => {
      if (givenUpAt !== undefined) expect(endedAt[place]).toBe(givenUpAt);
    });
  });
});
