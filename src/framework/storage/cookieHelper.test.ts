import { cookieJar, type CookieRecord } from '@/device/cookies';
import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';

import { commerceConfig } from '../config/commerceConfig';
import { cookieHelper } from './cookieHelper';
import { recordedSessionValues, watchForSignOut } from './sessionCookies';

jest.mock('@/device/cookies', () => {
  const hosts = new Map<string, Record<string, CookieRecord>>();
  const cookiesOf = (url: string) => {
    const { host } = new URL(url);
    if (!hosts.has(host)) hosts.set(host, {});
    return hosts.get(host)!;
  };
  return {
    cookieJar: {
      get: async (url: string) => ({ ...cookiesOf(url) }),
      set: async (url: string, cookie: CookieRecord) => void (cookiesOf(url)[cookie.name] = cookie),
      remove: async (url: string, name: string) => void delete cookiesOf(url)[name],
      removeAll: async () => hosts.clear(),
    },
  };
});

jest.mock('@/device/protectedStorage', () => {
  const texts = new Map<string, string>();
  return {
    protectedStorage: {
      getItem: async (key: string) => texts.get(key) ?? null,
      setItem: async (key: string, text: string) => void texts.set(key, text),
      removeItem: async (key: string) => void texts.delete(key),
    },
  };
});

const { domain } = commerceConfig.variables;
const session = { name: 'vtex_session', value: 's1', path: '/' };
const segment = { name: 'vtex_segment', value: 'g1', path: '/' };
const nothing = { vtex_session: undefined, vtex_segment: undefined };

beforeEach(() => cookieHelper.deleteAll());
afterEach(() => jest.restoreAllMocks());

test('cookies are written, read and deleted by host', async () => {
  expect(await cookieHelper.setCookie(domain, { name: 'a', value: '1' })).toEqual({
    success: true,
  });
  expect(await cookieHelper.getCookie(domain)).toEqual({ a: { name: 'a', value: '1' } });
  expect(await cookieHelper.getCookie('https://other.example')).toEqual({});
  expect(await cookieHelper.delete(domain, 'a')).toEqual({ success: true });
  expect(await cookieHelper.getCookie(domain)).toEqual({});
});

describe('editValueCookie', () => {
  test('rewrites the cookie where it stands, with its expiry', async () => {
    await cookieHelper.setCookie(domain, {
      name: 'a',
      value: '1',
      domain: '.store.example',
      expires: '2099-05-30T12:30:00.00-05:00',
      secure: false,
    });
    await cookieHelper.setCookie(domain, { name: 'b', value: '1' });
    for (const name of ['a', 'b']) {
      const status = await cookieHelper.editValueCookie(domain, { name, value: '2' });
      expect(status).toEqual({ success: true });
    }
    const edited = { value: '2', path: '/', secure: true, httpOnly: true };
    expect(await cookieHelper.getCookie(domain)).toEqual({
      a: {
        ...edited,
        name: 'a',
        domain: '.store.example',
        expires: '2099-05-30T12:30:00.00-05:00',
      },
      b: { ...edited, name: 'b', expires: '' },
    });
  });

  test('leaves a jar alone that lacks the cookie', async () => {
    const status = await cookieHelper.editValueCookie(domain, { name: 'a', value: '2' });
    expect(status).toEqual({ success: false });
    expect(await cookieHelper.getCookie(domain)).toEqual({});
  });
});

describe('session and segment cookies', () => {
  test('are recorded, the session in protected storage only', async () => {
    expect(await recordedSessionValues()).toEqual(nothing);
    await cookieHelper.setCookie(`${domain}/`, session);
    await cookieHelper.setCookie(`${domain}/`, segment);
    expect(await recordedSessionValues()).toEqual({ vtex_session: 's1', vtex_segment: 'g1' });
    expect(JSON.parse((await protectedStorage.getItem('vtexSession'))!)).toEqual(session);
    expect(await storage.getItem('vtexSession')).toBeNull();
    expect(JSON.parse((await storage.getItem('vtexSegment'))!)).toEqual(segment);
  });

  test("another host's cookies of these names are not", async () => {
    await cookieHelper.setCookie('https://other.example', session);
    expect(await recordedSessionValues()).toEqual(nothing);
  });

  test('are forgotten with all cookies', async () => {
    await cookieHelper.setCookie(domain, session);
    await cookieHelper.setCookie(domain, segment);
    expect(await cookieHelper.deleteAll()).toEqual({ success: true });
    expect(await recordedSessionValues()).toEqual(nothing);
    expect(await protectedStorage.getItem('vtexSession')).toBeNull();
    expect(await storage.getItem('vtexSegment')).toBeNull();
  });

  test('that are being written when the customer signs out are forgotten too, with their tokens', async () => {
    await protectedStorage.setItem('refreshToken', 'r1');
    const hasSignedOut = watchForSignOut();
    const writing = cookieHelper.setCookie(domain, session);
    expect(hasSignedOut()).toBe(false);
    const signingOut = cookieHelper.deleteAll();
    expect(hasSignedOut()).toBe(true);
    const hasSignedOutSince = watchForSignOut();
    await Promise.all([writing, signingOut]);
    expect(hasSignedOutSince()).toBe(true);
    expect(await cookieHelper.getCookie(domain)).toEqual({});
    expect(await recordedSessionValues()).toEqual(nothing);
    expect(await protectedStorage.getItem('refreshToken')).toBeNull();
  });

  test('have no record rather than an old or a broken one', async () => {
    await cookieHelper.setCookie(domain, session);
    jest.spyOn(protectedStorage, 'setItem').mockRejectedValueOnce(new Error('locked'));
    const status = await cookieHelper.setCookie(domain, { ...session, value: 's2' });
    expect(status).toEqual({ success: true });
    await storage.setItem('vtexSegment', '{"value":');
    expect(await recordedSessionValues()).toEqual(nothing);
  });
});

test('the cookie of a sign-in lets no earlier token pair live on, wherever it lies', async () => {
  await protectedStorage.setItem('accessToken', 'a1');
  await storage.setItem('refreshToken', 'r1');
  await cookieHelper.setCookie(domain, segment);
  expect(await protectedStorage.getItem('accessToken')).toBe('a1');
  const cookie = { name: 'VtexIdclientAutCookie_norvanta', value: 'v2' };
  await cookieHelper.setCookie(domain, cookie);
  expect(await cookieHelper.getCookie(domain)).toMatchObject({ [cookie.name]: cookie });
  expect(await protectedStorage.getItem('accessToken')).toBeNull();
  expect(await storage.getItem('refreshToken')).toBeNull();
});

test("the jar's failures come back as values, and the records go all the same", async () => {
  await cookieHelper.setCookie(domain, session);
  const failure = { success: false, error: new Error('disk full') };
  for (const operation of ['get', 'set', 'remove', 'removeAll'] as const) {
    jest.spyOn(cookieJar, operation).mockRejectedValueOnce(failure.error);
  }
  expect(await cookieHelper.getCookie(domain)).toEqual(failure);
  expect(await cookieHelper.setCookie(domain, segment)).toEqual(failure);
  expect(await cookieHelper.delete(domain, 'a')).toEqual(failure);
  expect(await cookieHelper.deleteAll()).toEqual(failure);
  expect(await recordedSessionValues()).toEqual(nothing);
});
