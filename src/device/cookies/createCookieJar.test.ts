import type { KeyValueStorage } from '../storage';
import { createCookieJar } from './createCookieJar';
import type { CookieRecord } from './types';

const shop = 'https://shop.example';
const noWebViews = { set: jest.fn(), remove: jest.fn(), removeAll: jest.fn() };

/** Storage whose next write can be held up. */
function memory() {
  const texts = new Map<string, string>();
  let gate = Promise.resolve();
  const store: KeyValueStorage = {
    getItem: async (key) => texts.get(key) ?? null,
    setItem: async (key, text) => {
      const held = gate;
      gate = Promise.resolve();
      await held;
      texts.set(key, text);
    },
    removeItem: async (key) => void texts.delete(key),
  };
  const hold = () => {
    let release = () => {};
    gate = new Promise((resolve) => (release = resolve));
    return release;
  };
  return { ...store, texts, hold };
}

function device() {
  const storage = memory();
  const protectedStorage = memory();
  const cookiesLeftBehind = jest.fn(async (): Promise<CookieRecord[]> => []);
  const start = () =>
    createCookieJar({
      storage,
      protectedStorage,
      webViewCookies: noWebViews,
      cookiesLeftBehind,
      account: 'http://localhost:4000',
    });
  return { storage, protectedStorage, cookiesLeftBehind, start };
}

const names = async (jar: ReturnType<typeof createCookieJar>, url: string) =>
  Object.keys(await jar.get(url)).join();

test.each([
  // host
  [shop, 'a=1', shop, 'a'],
  [shop, 'a=1', 'https://www.shop.example', ''],
  [shop, 'a=1', 'https://evil.example', ''],
  ['https://www.shop.example', 'a=1; Domain=.shop.example', 'https://api.shop.example', 'a'],
  ['https://www.shop.example', 'a=1; Domain=shop.example', 'https://notshop.example', ''],
  // A server can't set a cookie for others, nor for a whole top-level domain.
  ['https://evil.example', 'a=1; Domain=shop.example', shop, ''],
  ['https://evil.example', 'a=1; Domain=example', shop, ''],
  // path
  [`${shop}/api/carts`, 'a=1', `${shop}/api/sessions`, 'a'],
  [`${shop}/api/carts`, 'a=1', shop, ''],
  [shop, 'a=1; Path=/api', `${shop}/api?x=1`, 'a'],
  [shop, 'a=1; Path=/api', `${shop}/apis`, ''],
  // safety
  [shop, 'a=1; Secure', 'http://shop.example', ''],
  ['http://localhost:4000', 'a=1; Secure', 'http://localhost:4000/api', 'a'],
  // expiry
  [shop, 'a=1; Expires=Wed, 21 Oct 2099 07:28:00 GMT', shop, 'a'],
  [shop, 'a=1; Expires=Wed, 21-Oct-20 07:28:00 GMT', shop, ''],
  [shop, 'a=1; Max-Age=60; Expires=Wed, 21 Oct 2020 07:28:00 GMT', shop, 'a'],
  [shop, 'a=1; Max-Age=0', shop, ''],
  [shop, 'a=1; Expires=soon', shop, 'a'],
  // no cookie, and none that could travel
  [shop, 'nothing; Path=/', shop, ''],
  [shop, 'a=piña; Path=/', shop, ''],
])('%s sets "%s": %s gets "%s"', async (from, header, to, expected) => {
  const jar = device().start();
  await jar.take(from, [header]);
  expect(await names(jar, to)).toBe(expected);
});

test('a cookie set again replaces itself, also to end it', async () => {
  const jar = device().start();
  const later = '2099-05-30T12:30:00.00-05:00';
  await jar.set(shop, { name: 'a', value: '1', path: '/', expires: later });
  await jar.set(shop, { name: 'b', value: '__ofid=1', domain: '.shop.example', path: '/' });
  await jar.take(shop, ['a=2; Path=/', 'b=; Path=/; Max-Age=0']);
  expect(await jar.get(shop)).toEqual({ a: expect.objectContaining({ value: '2' }) });
});

test('of several cookies with one name the one for the longest path travels', async () => {
  const jar = device().start();
  await jar.take(shop, ['a=api; Path=/api', 'a=all; Path=/']);
  expect((await jar.get(`${shop}/api`)).a?.value).toBe('api');
});

test('removes one cookie of a host, then all of all hosts', async () => {
  const jar = device().start();
  const other = 'https://other.example';
  for (const url of [shop, other]) await jar.take(url, ['a=1', 'b=1']);
  await jar.remove(shop, 'a');
  expect([await names(jar, shop), await names(jar, other)]).toEqual(['b', 'a,b']);
  await jar.removeAll();
  expect([await names(jar, shop), await names(jar, other)]).toEqual(['', '']);
});

test('the cookies outlive the run, those of the customer in protected storage alone', async () => {
  const { storage, protectedStorage, start } = device();
  const secrets = ['vtex_session=s1', 'VtexIdclientAutCookie_norvanta=t1'];
  await start().take(shop, [...secrets, 'vtex_segment=g1']);

  expect([...storage.texts.values()].join()).toMatch(/g1/);
  expect([...storage.texts.values()].join()).not.toMatch(/s1|t1/);
  expect([...protectedStorage.texts.values()].join()).toMatch(/s1.*t1/);
  expect(Object.keys(await start().get(shop)).sort()).toEqual([
    'VtexIdclientAutCookie_norvanta',
    'vtex_segment',
    'vtex_session',
  ]);
});

test('a slow write brings no removed cookie back', async () => {
  const { protectedStorage, start } = device();
  const jar = start();
  const release = protectedStorage.hold();
  const setting = jar.set(shop, { name: 'vtex_session', value: 's1' });
  await new Promise(setImmediate);
  const removing = jar.removeAll();
  await new Promise(setImmediate);
  release();
  await Promise.all([setting, removing]);
  expect(await start().get(shop)).toEqual({});
});

test('a cookie set while the jar loads joins the stored ones', async () => {
  const { start } = device();
  await start().take(shop, ['a=1', 'b=1']);
  const jar = start();
  const setting = jar.take(shop, ['b=2']);
  expect(await jar.get(shop)).toMatchObject({ a: { value: '1' }, b: { value: '2' } });
  await setting;
});

test("a newly installed app doesn't take over what the last one left in protected storage", async () => {
  const { storage, start } = device();
  await start().take(shop, ['vtex_session=s1']);
  storage.texts.clear();
  expect(await start().get(shop)).toEqual({});
});

describe('what lies on the phone before the first jar', () => {
  const account = 'http://localhost:4000';
  const left = [
    { name: 'VtexIdclientAutCookie', value: 't1' },
    { name: 'vtex_segment', value: 'g1' },
  ];
  const all = 'VtexIdclientAutCookie,vtex_segment';

  test('is taken over, and never again once it is stored', async () => {
    const { protectedStorage, cookiesLeftBehind, start } = device();
    cookiesLeftBehind.mockResolvedValue(left);
    const jar = start();
    expect([await names(jar, account), await names(jar, shop)]).toEqual([all, '']);
    // The app may end, or the write fail, before the credentials are stored.
    const { setItem } = protectedStorage;
    protectedStorage.setItem = async () => Promise.reject(new Error('locked'));
    await expect(jar.take(account, ['vtex_segment=g2'])).rejects.toThrow('locked');
    protectedStorage.setItem = setItem;
    const next = start();
    expect(await names(next, account)).toBe(all);
    await next.take(account, ['vtex_segment=g2']);
    await start().removeAll();
    expect(await names(start(), account)).toBe('');
  });

  test('is no reason to forget a guest’s cookies where the protected storage fails for good', async () => {
    const { protectedStorage, start } = device();
    protectedStorage.setItem = async () => Promise.reject(new Error('broken'));
    protectedStorage.getItem = protectedStorage.setItem as never;
    await expect(start().take(account, ['vtex_segment=g1'])).rejects.toThrow('broken');
    const jar = start();
    await jar.take(account, ['a=1']);
    expect(await names(jar, account)).toBe('vtex_segment,a');
  });

  test('is waited for while the phone can’t tell it, and nobody counts as signed out', async () => {
    const { cookiesLeftBehind, start } = device();
    cookiesLeftBehind.mockRejectedValue(new Error('busy'));
    let jar = start();
    await jar.take(account, ['vtex_segment=g2']);
    expect([await names(jar, account), await jar.isWhole()]).toEqual(['vtex_segment', false]);
    jar = start();
    cookiesLeftBehind.mockResolvedValue(left);
    expect([await names(jar, account), await jar.isWhole()]).toEqual([all, true]);
  });
});

test('credentials that could not be read stay where they are, and are there once they can', async () => {
  const { protectedStorage, start } = device();
  await start().take(shop, ['vtex_session=s1', 'VtexIdclientAutCookie=t1']);
  const { getItem } = protectedStorage;
  const lock = () => (protectedStorage.getItem = async () => Promise.reject(new Error('locked')));

  lock();
  let jar = start();
  await jar.take(shop, ['vtex_session=guest', 'vtex_segment=g1']);
  expect([await names(jar, shop), await jar.isWhole()]).toEqual([
    'vtex_session,vtex_segment',
    false,
  ]);
  protectedStorage.getItem = getItem;
  expect(await names(jar, shop)).toBe('vtex_session,vtex_segment,VtexIdclientAutCookie');
  expect(await jar.isWhole()).toBe(true);

  // Although they can't be read, a sign-out removes the credentials, and another sign-in replaces them.
  lock();
  jar = start();
  await jar.removeAll();
  protectedStorage.getItem = getItem;
  expect([await names(jar, shop), await names(start(), shop)]).toEqual(['', '']);
  lock();
  await start().take(shop, ['VtexIdclientAutCookie=t2']);
  protectedStorage.getItem = getItem;
  expect((await start().get(shop)).VtexIdclientAutCookie?.value).toBe('t2');
});

test('broken storage costs the stored cookies, and a failing write only its notice', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { storage, start } = device();
  storage.texts.set('cookies', '[{"host":');
  const jar = start();
  storage.setItem = async () => {
    throw new Error('disk full');
  };
  await expect(jar.take(shop, ['a=1'])).rejects.toThrow('disk full');
  expect(await names(jar, shop)).toBe('a');
  expect(warn).toHaveBeenCalledTimes(1);
});

test.each([
  ['a record', () => ({ a: 1 }), 'b'],
  ['null', () => null, 'b'],
  ['what else a list holds', (kept: unknown) => [null, 5, { host: 'shop.example' }, kept], 'a,b'],
])('%s in place of the cookies is left out, and the jar goes on', async (_, spoil, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { storage, protectedStorage, start } = device();
  await start().take(shop, ['a=1', 'vtex_session=s1']);
  const [kept] = JSON.parse(storage.texts.get('cookies')!);
  for (const { texts } of [storage, protectedStorage]) {
    texts.set('cookies', JSON.stringify(spoil(kept)));
  }
  await start().take(shop, ['b=1']);
  expect(await names(start(), shop)).toBe(expected);
});
