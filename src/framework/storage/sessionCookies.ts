import { cookieJar, type CookieRecord } from '@/device/cookies';
import { protectedStorage } from '@/device/protectedStorage';
import { storage, type KeyValueStorage } from '@/device/storage';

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

/** Remembered because every request asks for it and the encrypted storage is slow. */
let sessionValue: Promise<string | undefined> | undefined;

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
export async function writeCookie(url: string, cookie: CookieRecord): Promise<void> {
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

/** Forgets the records, so that the next customer's requests can't carry them. */
export async function forgetSessionRecords(): Promise<void> {
  try {
    await Promise.all([...places.values()].map(({ store, key }) => store.removeItem(key)));
  } finally {
    sessionValue = undefined;
  }
}
