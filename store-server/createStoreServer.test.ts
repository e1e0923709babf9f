import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

import { drawPicture } from './catalog/drawPicture';
import { createStoreServer, type StoreServer, type StoreServerOptions } from './createStoreServer';

jest.mock('./catalog/buildCatalog', () => ({
  buildCatalog: () => jest.requireActual('./testing/smallCatalog').smallCatalog,
}));
jest.mock('./catalog/drawPicture', () => ({ drawPicture: jest.fn(() => '<svg/>') }));
const warn = jest.spyOn(console, 'warn').mockImplementation();

let server: StoreServer;
async function start(options?: StoreServerOptions) {
  server = await createStoreServer({ port: 0, ...options });
}
afterEach(() => server.close());

/** The answer with its body read: JSON where it is JSON. */
async function send(
  method: string,
  path: string,
  body?: unknown,
  headers?: Record<string, string>,
) {
  const answer = await fetch(server.url + path, {
    method,
    headers: { 'Content-Type': 'application/json', ...headers },
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
  const text = await answer.text();
  const isJson = answer.headers.get('Content-Type') === 'application/json';
  return { status: answer.status, headers: answer.headers, body: isJson ? JSON.parse(text) : text };
}
const graphql = (query: string, variables?: object) =>
  send('POST', '/_v/private/graphql/v1', { query, variables });
const picture = () => send('GET', '/_pictures/arroz.svg');

describe('what a caller gets wrong is loud', () => {
  beforeEach(() => start());

  test('a document that asks for a field that the platform lacks', async () => {
    const { status, body } = await graphql('{ topSearches { searches { term colour } } }');
    expect(status).toBe(400);
    expect(body.errors[0].message).toContain('"colour"');
  });

  test('an interface that nobody serves', async () => {
    const { status, body } = await send('POST', '/api/nothing');
    expect(status).toBe(404);
    expect(body.error).toContain('POST /api/nothing');
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('POST /api/nothing'));
  });

  test.each([
    ['rubbish', '{"query": ', 400],
    ['far too much', JSON.stringify('a'.repeat(11_000_000)), 413],
  ])('%s in place of a body', async (_, body, status) => {
    expect((await send('POST', '/_v/private/graphql/v1', body)).status).toBe(status);
  });
});

describe('faults', () => {
  beforeEach(async () => {
    await start();
    jest.mocked(drawPicture).mockClear();
  });
  const ask = (fault: object) => send('POST', '/_store/faults', { match: 'arroz', ...fault });

  test.each([
    ['error', 500, 'nothing was done', 1],
    ['refuse', 403, 'nothing was done', 1],
    ['miss', 404, 'nothing was done', 1],
    ['timeout', 504, 'the work was done', 3],
  ])('%s answers %d as often as it was asked for, and %s', async (kind, status, _, calls) => {
    await ask({ kind, times: 2 });
    const statuses = [await picture(), await picture(), await picture()].map(
      (answer) => answer.status,
    );
    expect(statuses).toEqual([status, status, 200]);
    expect(drawPicture).toHaveBeenCalledTimes(calls);
  });

  test.each([
    ['drop', 'nothing was done', 0],
    ['lose-answer', 'the work was done', 1],
  ])('%s breaks the connection, and %s', async (kind, _, calls) => {
    await ask({ kind });
    await expect(picture()).rejects.toThrow();
    expect(drawPicture).toHaveBeenCalledTimes(calls);
    await send('DELETE', '/_store/faults');
    expect((await picture()).status).toBe(200);
  });

  test('a delay waits and then goes on', async () => {
    await ask({ kind: 'delay', ms: 100 });
    const begin = Date.now();
    expect((await picture()).status).toBe(200);
    expect(Date.now() - begin).toBeGreaterThanOrEqual(99);
  });

  test('a request that is held goes on when the faults are ended', async () => {
    await ask({ kind: 'delay', ms: 600_000 });
    const answer = picture();
    while (!(await send('GET', '/_store/log')).body.length) await setTimeout(10);
    expect(drawPicture).not.toHaveBeenCalled();
    await send('DELETE', '/_store/faults');
    expect((await answer).status).toBe(200);
  });

  test('a caller who leaves during a delay got no answer', async () => {
    await ask({ kind: 'delay', ms: 500 });
    const caller = new AbortController();
    const answer = fetch(`${server.url}/_pictures/arroz.svg`, { signal: caller.signal });
    while (!(await send('GET', '/_store/log')).body.length) await setTimeout(10);
    caller.abort();
    await expect(answer).rejects.toThrow();
    while (!jest.mocked(drawPicture).mock.calls.length) await setTimeout(10);
    expect((await send('GET', '/_store/log')).body).toMatchObject([{ status: null }]);
  });

  test('a GraphQL field is hit alone, and the control never', async () => {
    await ask({ match: 'topSearches', kind: 'error' });
    expect((await graphql('{ topSearches { searches { term } } }')).status).toBe(500);
    expect((await graphql('{ categories { name } }')).status).toBe(200);
    await ask({ match: '/', kind: 'drop' });
    expect((await send('POST', '/_store/reset')).status).toBe(200);
    expect((await picture()).status).toBe(200);
  });

  test.each(['forceNewCart=true&sc=5', 'PATCH /api/sessions', 'shippingData', 'customData'])(
    '%s hits one request of a change of stores alone',
    async (match) => {
      const carts = '/api/checkout/pub/orderForm';
      const open = () => send('POST', `${carts}?forceNewCart=true&sc=5`);
      const cart = `${carts}/${(await open()).body.orderFormId}`;
      const requests: Record<string, () => Promise<{ status: number }>> = {
        'forceNewCart=true&sc=5': open,
        'PATCH /api/sessions': () =>
          send('PATCH', '/api/sessions', { public: { sc: { value: 5 } } }),
        shippingData: () => send('POST', `${cart}/attachments/shippingData`, {}),
        customData: () => send('PUT', `${cart}/customData/app/origin`, { value: 'norvanta-app' }),
      };
      await ask({ match, kind: 'error' });
      for (const [name, request] of Object.entries(requests)) {
        expect([name, (await request()).status]).toEqual([name, name === match ? 500 : 200]);
      }
    },
  );

  test('a fault can let some requests pass first', async () => {
    await ask({ kind: 'error', skip: 1, times: 1 });
    const answers = [await picture(), await picture(), await picture()];
    expect(answers.map(({ status }) => status)).toEqual([200, 500, 200]);
  });

  test('a fault of no known kind is refused', async () => {
    expect((await ask({ kind: 'explode' })).status).toBe(400);
  });
});

test('the log lists what came in since the last reset, in order and without secrets', async () => {
  await start();
  await picture();
  await send('POST', '/_store/reset');
  await graphql('{ categories { id } topSearches { searches { term } } }', {
    code: '123456',
    postalCode: '110111',
    input: { newPassword: 'hunter2', fields: [{ key: 'token', value: 'abc' }] },
  });
  await send('GET', '/app/v1/framework?versionApp=3.4.0&refresh_token=abc', undefined, {
    'X-Store-Cookie': 'vtex_session=abc',
  });
  await send('PATCH', '/api/sessions', { public: { sc: { value: 5 } }, password: 'hunter2' });
  expect((await send('GET', '/_store/log')).body).toEqual([
    {
      method: 'POST',
      path: '/_v/private/graphql/v1',
      field: 'categories',
      variables: {
        code: '…',
        postalCode: '110111',
        input: { newPassword: '…', fields: [{ key: 'token', value: '…' }] },
      },
      status: 200,
    },
    {
      method: 'GET',
      path: `/app/v1/framework?versionApp=3.4.0&refresh_token=${encodeURIComponent('…')}`,
      status: 200,
    },
    {
      method: 'PATCH',
      path: '/api/sessions',
      variables: { public: { sc: { value: 5 } }, password: '…' },
      status: 200,
    },
  ]);
});

test('a store can open with a customer until a reset, and says which codes it mails', async () => {
  const email = 'ana@example.co';
  const onMail = jest.fn();
  await start({ customer: { email, orders: 2 }, onMail });
  expect((await send('GET', '/_store/orders')).body).toHaveLength(2);
  await send('POST', '/_store/reset');
  expect((await send('GET', '/_store/orders')).body).toEqual([]);

  await send('POST', '/v1/api/authservice/registration/code', { email });
  expect(onMail.mock.calls).toEqual([[{ to: email, code: expect.any(String) }]]);
});

test('the framework document brings the menu of the store until somebody sets another one', async () => {
  await start();
  const document = async () => (await send('GET', '/app/v1/framework?versionApp=3.4.0')).body;
  const own = await document();
  expect(own).toMatchObject([{ content: '{}', machine: expect.stringContaining('megaMenu') }]);
  await send('PUT', '/_store/framework', { content: { 'store.home': {} }, theme: '{rubbish' });
  expect(await document()).toEqual([
    { ...own[0], content: '{"store.home":{}}', theme: '{rubbish' },
  ]);
  await send('DELETE', '/_store/framework');
  expect(await document()).toEqual(own);
});

test('the content team and the rules of the express store can be steered until a reset', async () => {
  await start();
  const read = async () => {
    const [document] = (await send('GET', '/app/v1/framework')).body;
    const { context } = JSON.parse(document.machine).cmsManager.config;
    const { data } = (await graphql('{ appSettings { productsLimit } }')).body;
    return { ...context, ...data.appSettings };
  };
  const usual = await read();
  const [delivery, { dateShow, ...service }, payment] = usual.pdpBenefits;
  expect(dateShow.sunday).toEqual([{ start: '00:00', end: '00:00' }]);

  await send('PUT', '/_store/content', {
    configVrumo: { availableVrumoCMS: false },
    customFlags: [{ id: 'a' }],
  });
  const hours = { start: '08:00', end: '20:30' };
  await send('PUT', '/_store/express', { hours, productsLimit: 3 });
  const days = Object.keys(dateShow);
  expect(await read()).toEqual({
    ...usual,
    configVrumo: { ...usual.configVrumo, availableVrumoCMS: false },
    customFlags: [{ id: 'a' }],
    pdpBenefits: [
      delivery,
      { ...service, dateShow: Object.fromEntries(days.map((day) => [day, [hours]])) },
      payment,
    ],
    productsLimit: 3,
  });

  await send('PUT', '/_store/express', { hours: null });
  const closed = await read();
  expect([closed.pdpBenefits[1].dateShow.monday, closed.productsLimit]).toEqual([[], 30]);
  await send('POST', '/_store/reset');
  expect(await read()).toEqual(usual);
});

test.each([{ hours: { start: '8', end: '20:00' } }, { hours: 'late' }, { limit: 3 }])(
  'the express store cannot have %j',
  async (rules) => {
    await start();
    expect((await send('PUT', '/_store/express', rules)).status).toBe(400);
  },
);

describe('the control', () => {
  const reset = (headers: Record<string, string>) => send('POST', '/_store/reset', {}, headers);

  test('obeys its own pages and no others', async () => {
    await start();
    const { host } = new URL(server.url);
    expect((await reset({ Origin: server.url })).status).toBe(200);
    expect((await reset({ Origin: 'http://localhost:1' })).status).toBe(403);
    expect((await reset({ Origin: 'null' })).status).toBe(403);
    // A foreign name that was made to lead to this machine.
    expect(await statusFor('/_store/log', { host: `evil.example:${host.split(':')[1]}` })).toBe(
      403,
    );
  });

  test('is not there when other machines reach the server', async () => {
    await start({ host: '0.0.0.0' });
    expect((await reset({})).status).toBe(404);
    expect((await picture()).status).toBe(200);
  });
});

/** The status of a request that `fetch` would tidy up first. */
const statusFor = (path: string, headers: Record<string, string> = {}) =>
  new Promise((resolve, reject) => {
    request(server.url, { path, headers }, (answer) => resolve(answer.resume().statusCode))
      .on('error', reject)
      .end();
  });

describe('the exported app', () => {
  const hash = '0123456789abcdef0123456789abcdef';
  const script = `/_expo/static/js/web/index-${hash}.js`;
  const folder = join(mkdtempSync(join(tmpdir(), 'app-')), 'dist');
  mkdirSync(join(folder, '_expo/static/js/web'), { recursive: true });
  writeFileSync(join(folder, 'index.html'), '<html>');
  writeFileSync(join(folder, script), 'start()');
  writeFileSync(join(folder, `font.${hash}.ttf`), 'letters');
  writeFileSync(join(folder, '../secret.txt'), 'secret');
  beforeEach(() => start({ appFolder: folder }));

  test('a page that has no file is a screen of the app; a missing file is missing', async () => {
    const asPage = { Accept: 'text/html,*/*' };
    expect((await send('GET', '/home/categories', undefined, asPage)).body).toBe('<html>');
    expect((await send('GET', '/logo.png')).status).toBe(404);
    expect((await send('GET', '/api/nothing', undefined, asPage)).status).toBe(404);
  });

  test('bundles and fonts travel packed and are kept for good, the page is asked for again', async () => {
    expect((await send('GET', script)).headers.get('Cache-Control')).toContain('immutable');
    const font = await send('GET', `/font.${hash}.ttf`);
    expect(font.headers.get('Content-Encoding')).toBe('gzip');
    const { headers } = await send('GET', '/');
    expect(headers.get('Cache-Control')).toBe('no-cache');
    expect(headers.get('Content-Encoding')).toBe('gzip');
    expect(await statusFor('/', { 'If-None-Match': headers.get('ETag')! })).toBe(304);
  });

  test.each(['/../secret.txt', '/..%2fsecret.txt', '/%2e%2e/secret.txt', '/%00', '/%ff'])(
    'no path leads out of its folder: %s',
    async (path) => {
      expect([400, 404]).toContain(await statusFor(path));
    },
  );
});

test("the toolkit's server gets what isn't the store's, WebSockets too", async () => {
  const toolkit = createServer((incoming, outgoing) => outgoing.end(`toolkit: ${incoming.url}`));
  toolkit.on('upgrade', (incoming, socket) => {
    socket.write(
      'HTTP/1.1 101 Switching Protocols\r\nUpgrade: echo\r\nConnection: Upgrade\r\n\r\n',
    );
    socket.pipe(socket);
  });
  await new Promise<void>((resolve) => toolkit.listen(0, '127.0.0.1', resolve));
  const { port } = toolkit.address() as AddressInfo;
  await start({ appServer: `http://127.0.0.1:${port}` });

  expect((await send('GET', '/index.bundle?platform=web')).body).toBe(
    'toolkit: /index.bundle?platform=web',
  );
  expect((await picture()).body).toBe('<svg/>');
  const echo = await new Promise((resolve) => {
    request(server.url, { headers: { Connection: 'Upgrade', Upgrade: 'echo' } })
      .on('upgrade', (_, socket) => {
        socket.on('data', (data) => resolve(data.toString()));
        socket.write('hello');
      })
      .end();
  });
  expect(echo).toBe('hello');
  toolkit.close();
});

test('a page of another origin may call the platform, and use the cookie headers', async () => {
  await start();
  const preflight = await send('OPTIONS', '/_v/private/graphql/v1');
  expect(preflight.status).toBe(204);
  expect(preflight.headers.get('Access-Control-Allow-Headers')).toBe('*');
  const { headers } = await graphql('{ categories { id } }');
  expect(headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect(headers.get('Access-Control-Expose-Headers')).toBe('X-Store-Set-Cookie');
  expect((await send('GET', '/_store/log')).headers.has('Access-Control-Allow-Origin')).toBe(false);
});
