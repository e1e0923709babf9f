import { since } from '@/device/clock';
import { httpRequest } from '@/device/http';
import { storage } from '@/device/storage';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { sessionCookie } from '@/framework/storage/accountCookies';
import { watchForSignOut, writeCookie } from '@/framework/storage/sessionCookies';

import { isMasked } from '../customer/isMasked';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { onSignOut } from './onSignOut';

export interface SessionFields {
  email?: string | null;
  postalCode?: string | null;
  /** As `arrayToStringGeo` writes them. */
  geoCoordinates?: string | null;
  /** The sales channel. */
  sc?: number | string;
}

interface SessionAnswer {
  sessionToken?: string;
  segmentToken?: string;
  errors?: unknown;
}

/** The storage key of a channel that the session was told of, until it has answered. */
const told = 'session-told-channel';

/** The storage key of the time at which the session was told last where its customer shops. */
const toldAt = 'session-told-at';
const day = 24 * 60 * 60_000;

/**
 * Whether the session's records are from another day. They name the shops that serve the customer's address, which close
 * and take over from each other.
 */
export const isSessionOld = async (): Promise<boolean> =>
  since(Number(await storage.getItem(toldAt).catch(() => null))) > day;

/** The storage key of the place that the session sells for. */
const toldPlace = 'session-told-place';
onSignOut(() => void storage.removeItem(toldPlace).catch(() => {}));

const placeIn = ({ postalCode, geoCoordinates }: SessionFields) =>
  [postalCode, geoCoordinates].filter(Boolean).join(' ');

/** Whether the session sells for that place. */
export async function knowsPlace(fields: SessionFields): Promise<boolean> {
  const place = placeIn(fields);
  return place === ((await storage.getItem(toldPlace).catch(() => place)) ?? '');
}

/** Has the next `mendSession` tell the session anew who shops where, also in a later run of the app. */
export const doubtPlace = (): Promise<void> => storage.setItem(toldPlace, '?').catch(() => {});

/** The channel that the session may sell from by now, though the phone hasn't heard so. */
export const channelInDoubt = (): Promise<string | null> => storage.getItem(told).catch(() => null);

/** Tells the platform's session who shops where; later requests carry what it answers. Never rejects. */
export async function createSessionFetch(
  { email, postalCode, geoCoordinates, sc }: SessionFields,
  signal?: AbortSignal,
): Promise<SessionAnswer> {
  const fields = { country: 'COL', storeUserEmail: email, postalCode, geoCoordinates, sc };
  const known = Object.entries(fields)
    .filter(([, value]) => value && !isMasked(value))
    .map(([name, value]) => [name, { value }]);
  const { domain } = commerceConfig.variables;
  const hasSignedOut = watchForSignOut();
  try {
    // Stored before the request: its answer can get lost, or the app be closed before it comes.
    if (sc && Number(sc) !== activeSalesChannel()) await storage.setItem(told, String(sc));
    const answer = await httpRequest(`${domain}/api/sessions`, {
      method: 'PATCH',
      headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
      body: JSON.stringify({ public: Object.fromEntries(known) }),
      signal,
    });
    if (!answer.ok) throw new Error(`HTTP error! status: ${answer.status}`);
    const session: SessionAnswer = await answer.json();
    if (hasSignedOut()) throw new Error('The customer has signed out');
    const { sessionToken, segmentToken } = session;
    await Promise.all([
      sessionToken && writeCookie(domain, sessionCookie('vtex_session', sessionToken)),
      segmentToken && writeCookie(domain, sessionCookie('vtex_segment', segmentToken)),
    ]);
    if (sc) await storage.removeItem(told);
    const place = placeIn({ postalCode, geoCoordinates });
    await storage.setItems({ [toldAt]: String(Date.now()), [toldPlace]: place }).catch(() => {});
    return session;
  } catch (error) {
    console.error('Error en createSession:', error);
    return { errors: error };
  }
}
