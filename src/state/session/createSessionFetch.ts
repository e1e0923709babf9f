import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { sessionCookie } from '@/framework/storage/accountCookies';
import { watchForSignOut, writeCookie } from '@/framework/storage/sessionCookies';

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

/** Tells the platform's session who shops where; later requests carry what it answers. Never rejects. */
export async function createSessionFetch(
  { email, postalCode, geoCoordinates, sc }: SessionFields,
  signal?: AbortSignal,
): Promise<SessionAnswer> {
  const fields = { country: 'COL', storeUserEmail: email, postalCode, geoCoordinates, sc };
  const known = Object.entries(fields)
    .filter(([, value]) => value)
    .map(([name, value]) => [name, { value }]);
  const { domain } = commerceConfig.variables;
  const hasSignedOut = watchForSignOut();
  try {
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
    return session;
  } catch (error) {
    console.error('Error en createSession:', error);
    return { errors: error };
  }
}
