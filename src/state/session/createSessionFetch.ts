import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';

import { writeAccountCookie } from './writeAccountCookie';

export interface SessionFields {
  email?: string | null;
  postalCode?: string | null;
  /** As `arrayToStringGeo` writes them. */
  geoCoordinates?: string | null;
  /** The sales channel. */
  sc?: number | string;
}

export interface SessionAnswer {
  sessionToken?: string;
  segmentToken?: string;
  errors?: unknown;
}

const expires = '2090-09-18T12:30:00.00-05:00';

/** Tells the platform's session who shops where; later requests carry what it answers. Never rejects. */
export async function createSessionFetch(
  { email, postalCode, geoCoordinates, sc }: SessionFields,
  signal?: AbortSignal,
): Promise<SessionAnswer> {
  const fields = { country: 'COL', storeUserEmail: email, postalCode, geoCoordinates, sc };
  const known = Object.entries(fields)
    .filter(([, value]) => value)
    .map(([name, value]) => [name, { value }]);
  try {
    const answer = await httpRequest(`${commerceConfig.variables.domain}/api/sessions`, {
      method: 'PATCH',
      headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
      body: JSON.stringify({ public: Object.fromEntries(known) }),
      signal,
    });
    if (!answer.ok) throw new Error(`HTTP error! status: ${answer.status}`);
    const session: SessionAnswer = await answer.json();
    const { sessionToken, segmentToken } = session;
    if (sessionToken) await writeAccountCookie('vtex_session', sessionToken, expires);
    if (segmentToken) await writeAccountCookie('vtex_segment', segmentToken, expires);
    return session;
  } catch (error) {
    console.error('Error en createSession:', error);
    return { errors: error };
  }
}
