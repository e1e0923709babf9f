import { cookieJar, type CookieRecord, tokensInDoubt } from '@/device/cookies';
import { protectedStorage } from '@/device/protectedStorage';
import { storage, type KeyValueStorage } from '@/device/storage';
import { takeTurns } from '@/device/takeTurns';
import { watchValue } from '@/device/watchValue';

import { commerceConfig } from '../config/commerceConfig';
import { isSameOrigin } from '../utilities/isSameOrigin';

/**
 * The platform's session and segment cookies stand in two places: in the jar, and as records of their
 * own that requests prefer to the jar's. This module is the one writer of both.
 */

interface RecordPlace {
  store: KeyValueStorage;
  key: string;
}

const session: RecordPlace = { store: protectedStorage, key: 'vtexSession' };
const segment: RecordPlace = { store: storage, key: 'vtexSegment' };
const places = new Map([
  ['vtex_session', session],
  ['vtex_segment', segment],
]);

/** The keys under which a sign-in keeps its token pair; earlier versions of the app did so in plain storage. */
const tokens = ['accessToken', 'refreshToken'];

/** Remembered because every request asks for it and the encrypted storage is slow. */
let sessionValue: Promise<string | undefined> | undefined;

const inTurn = takeTurns();

let signOuts = 0;

/**
 * Gives a function that tells later whether the customer has signed out since this call. An answer to what they had
 * asked for must not bring their session back, nor reach the next customer.
 */
export const watchForSignOut = (): (() => boolean) => watchValue(() => signOuts);

/** The recorded values of the two cookies, where there are any. */
export async function recordedSessionValues(): Promise<Record<string, string | undefined>> {
  sessionValue ??= readValue(session);
  return { vtex_session: await sessionValue, vtex_segment: await readValue(segment) };
}

/** A record that can't be read counts as none: the jar's value serves too. */
async function readValue({ store, key }: RecordPlace): Promise<string | undefined> {
  try {
    const text = await store.getItem(key);
    return text ? JSON.parse(text).value : undefined;
  } catch {
    return undefined;
  }
}

/** Sets a cookie of the URL; a session or segment cookie of the commerce account is recorded as well. */
export const writeCookie = (url: string, cookie: CookieRecord): Promise<void> =>
  inTurn(() => write(url, cookie));

async function write(url: string, cookie: CookieRecord): Promise<void> {
  await cookieJar.set(url, cookie);
  const place = places.get(cookie.name);
  if (!place || !isSameOrigin(url, commerceConfig.variables.domain)) return;
  try {
    await place.store.setItem(place.key, JSON.stringify(cookie));
  } catch {
    // The old record would win over the new cookie.
    await place.store.removeItem(place.key);
  } finally {
    sessionValue = undefined;
  }
}

export async function removeTokens(): Promise<void> {
  const stores = [protectedStorage, storage];
  await Promise.all(stores.flatMap((store) => tokens.map((key) => store.removeItem(key))));
  await storage.removeItem(tokensInDoubt);
}

/**
 * Sets the cookie of a sign-in that brings no token pair. One that is still here is an earlier customer's
 * and would renew this one's cookie.
 */
export const writeSignInCookie = (url: string, cookie: CookieRecord): Promise<void> =>
  inTurn(async () => {
    await removeTokens();
    await write(url, cookie);
  });

/** Leaves nothing that speaks for the customer: neither cookies, nor their records, nor tokens. */
export function forgetCustomer(): Promise<void> {
  signOuts++;
  // A write that is under way ends first, or it would outlast this.
  return inTurn(async () => {
    try {
      await Promise.all([
        cookieJar.removeAll(),
        ...[...places.values()].map(({ store, key }) => store.removeItem(key)),
        removeTokens(),
      ]);
    } finally {
      sessionValue = undefined;
      // What was asked for meanwhile may still have carried the old cookies.
      signOuts++;
    }
  });
}
