import type { KeyValueStorage } from '../storage/types';
import { takeTurns } from '../takeTurns';
import { watchValue } from '../watchValue';
import { cookieDate } from './cookieDate';
import { parseSetCookie } from './parseSetCookie';
import type { CookieJar, CookieRecord, WebViewCookies } from './types';

interface KeptCookie {
  /** The domain that the cookie names, else the host that it was set for. */
  host: string;
  cookie: CookieRecord & { path: string };
}

const key = 'cookies';

/** Whether something that was stored is a cookie. */
const isKept = (stored: any): stored is KeptCookie =>
  [stored?.host, stored?.cookie?.name, stored?.cookie?.value, stored?.cookie?.path].every(
    (part) => typeof part === 'string',
  );

const isSignIn = ({ cookie }: KeptCookie) => cookie.name.startsWith('VtexIdclientAutCookie');

/** Whether a cookie proves who the customer is. These lie in the protected storage. */
const isCredential = (kept: KeptCookie) => kept.cookie.name === 'vtex_session' || isSignIn(kept);

const isExpired = ({ cookie }: KeptCookie) => cookieDate(cookie.expires) <= Date.now();

const isWithin = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/** Whether a cookie is the URL's, by host and path. */
function belongsTo(url: string): (kept: KeptCookie) => boolean {
  const { hostname, pathname } = new URL(url);
  return ({ host, cookie: { domain, path } }) =>
    (domain ? isWithin(hostname, host) : hostname === host) &&
    `${pathname}/`.startsWith(path.endsWith('/') ? path : `${path}/`);
}

/** Whether one takes the place of the other. */
const isSame = (one: KeptCookie, other: KeptCookie) =>
  one.host === other.host &&
  one.cookie.name === other.cookie.name &&
  one.cookie.path === other.cookie.path;

function keep(url: string, cookie: CookieRecord): KeptCookie {
  const { hostname, pathname } = new URL(url);
  const folder = pathname.slice(0, pathname.lastIndexOf('/')) || '/';
  const domain = cookie.domain?.replace(/^\./, '').toLowerCase();
  return { host: domain || hostname, cookie: { ...cookie, path: cookie.path || folder } };
}

/** A server speaks for its own host and the domain around it, not for others and not for all of "com". */
function maySet(url: string, { host }: KeptCookie): boolean {
  const { hostname } = new URL(url);
  return host === hostname || (host.includes('.') && isWithin(hostname, host));
}

export function createCookieJar({
  storage,
  protectedStorage,
  webViewCookies,
  cookiesLeftBehind,
  account,
}: {
  storage: KeyValueStorage;
  protectedStorage: KeyValueStorage;
  webViewCookies: WebViewCookies;
  /** What there is of a URL's cookies on a phone where no jar has ever been stored. */
  cookiesLeftBehind(url: string): Promise<CookieRecord[]>;
  /** The commerce account's origin. Secure cookies travel there without TLS too: a developer's store has none. */
  account: string;
}): CookieJar {
  let cookies: KeptCookie[] = [];
  let loading: Promise<void> | undefined;
  let loadingCredentials: Promise<void> | undefined;
  /** Whether nothing lies on the phone any more that the jar should have and lacks. */
  let hasCredentials = false;
  /** Whether no jar has ever been stored on this phone. */
  let isFirst = false;

  async function loaded() {
    await (loading ??= load());
    if (!hasCredentials) await (loadingCredentials ??= loadCredentials());
  }

  async function load() {
    const open = await read(storage).catch(() => []);
    if (open) cookies = open;
    else isFirst = true;
  }

  async function loadCredentials() {
    try {
      // A phone can keep its protected storage when the app is deleted: what lies there without the open part is an
      // earlier customer's.
      const stored = isFirst
        ? (await cookiesLeftBehind(account)).map((cookie) => keep(account, cookie))
        : ((await read(protectedStorage)) ?? []);
      if (hasCredentials) return;
      const missing = stored.filter((kept) => !cookies.some((other) => isSame(kept, other)));
      cookies = [...cookies, ...missing];
      hasCredentials = true;
    } catch {
      // The protected storage can't be read while the phone is locked, for one. The next reader tries again.
      loadingCredentials = undefined;
    }
  }

  let removals = 0;

  const inTurn = takeTurns();
  let nextSave: Promise<void> | undefined;
  let savedCredentials: string | undefined;

  /** Ends when the cookies of this moment are stored. Changes that come before the write begins share it. */
  const save = () =>
    (nextSave ??= inTurn(async () => {
      nextSave = undefined;
      const credentials = JSON.stringify(cookies.filter(isCredential));
      const saveOpen = () =>
        storage.setItem(key, JSON.stringify(cookies.filter((kept) => !isCredential(kept))));
      // The open part says that a jar is stored. The first time it comes last, or a customer could be signed out.
      const comesLast = isFirst && (!hasCredentials || cookies.some(isSignIn));
      if (!comesLast) await saveOpen();
      // What couldn't be read is still good. Only another sign-in may take its place.
      if (!hasCredentials && !cookies.some(isSignIn)) return;
      hasCredentials = true;
      // Written only when something has changed: the protected storage is slow.
      if (credentials !== savedCredentials) await protectedStorage.setItem(key, credentials);
      savedCredentials = credentials;
      if (comesLast) await saveOpen();
      isFirst = false;
    }));

  async function put(url: string, added: KeptCookie[]): Promise<void> {
    await loaded();
    for (const kept of added) {
      const index = cookies.findIndex((other) => isSame(kept, other));
      if (index < 0) cookies.push(kept);
      else cookies[index] = kept;
    }
    cookies = cookies.filter((kept) => !isExpired(kept));
    const shown = added.map((kept) =>
      isExpired(kept)
        ? webViewCookies.remove(url, kept.cookie.name)
        : webViewCookies.set(url, kept.cookie),
    );
    await Promise.all([save(), ...shown]);
  }

  return {
    async isWhole() {
      await loaded();
      return hasCredentials;
    },

    async get(url) {
      await loaded();
      const { protocol, origin } = new URL(url);
      const isSafe = protocol === 'https:' || origin === account;
      const belongs = belongsTo(url);
      const found = new Map<string, KeptCookie['cookie']>();
      for (const kept of cookies) {
        const { cookie } = kept;
        if (!belongs(kept) || isExpired(kept) || (cookie.secure && !isSafe)) continue;
        // Of several with one name servers heed the one with the longest path.
        const other = found.get(cookie.name);
        if (!other || other.path.length < cookie.path.length) found.set(cookie.name, cookie);
      }
      return Object.fromEntries(found);
    },

    async set(url, cookie) {
      await put(url, [keep(url, cookie)]);
    },

    async take(url, setCookieHeaders) {
      const added = setCookieHeaders
        .map(parseSetCookie)
        .filter((cookie) => cookie !== undefined)
        .map((cookie) => keep(url, cookie))
        .filter((kept) => maySet(url, kept));
      if (added.length > 0) await put(url, added);
    },

    async remove(url, name) {
      await loaded();
      const belongs = belongsTo(url);
      cookies = cookies.filter((kept) => kept.cookie.name !== name || !belongs(kept));
      await Promise.all([save(), webViewCookies.remove(url, name)]);
    },

    watchForRemoval: () => watchValue(() => removals),

    async removeAll() {
      await loaded();
      removals++;
      cookies = [];
      hasCredentials = true;
      await Promise.all([save(), webViewCookies.removeAll()]);
    },
  };
}

/** A stored part of the jar; nothing where none was stored. Rubbish is lost, and the app runs on. */
async function read(storage: KeyValueStorage): Promise<KeptCookie[] | undefined> {
  const text = await storage.getItem(key);
  if (text === null) return undefined;
  try {
    const stored: unknown[] = JSON.parse(text);
    return stored.filter(isKept);
  } catch {
    console.warn('Some stored cookies cannot be read');
    return [];
  }
}
