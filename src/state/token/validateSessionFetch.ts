import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import type { JsonRecord } from '@/framework/documents';
import { watchForSignOut } from '@/framework/storage/sessionCookies';
import { valueAt } from '@/framework/utilities/valueAt';
import { createSessionFetch } from '@/state/session/createSessionFetch';
import { sessionInTurn } from '@/state/session/sessionInTurn';
import { shoppingPlace } from '@/state/session/shoppingPlace';

import { loadCookies } from './loadCookies';

/**
 * Reads the platform's session, and has another one created when it doesn't know the customer. Never
 * rejects: without an answer the result is the failure, under `errors`.
 */
export async function validateSessionFetch(
  customer: { email?: string },
  signal?: AbortSignal,
): Promise<JsonRecord> {
  const hasSignedOut = watchForSignOut();
  try {
    const { cookiesResponse } = await loadCookies();
    const cookies = Object.values(cookiesResponse).map(({ name, value }) => `${name}=${value}`);
    const answer = await httpRequest(`${commerceConfig.variables.domain}/api/sessions?items=*`, {
      headers: { Accept: 'application/json', Cookie: cookies.join('; ') },
      cookies: 'omit',
      signal,
    });
    if (!answer.ok) throw new Error(`HTTP error! status: ${answer.status}`);
    const session = await answer.json();
    if (!isAuthenticated(session)) {
      // The customer can have chosen another store or address while somebody else had the turn.
      sessionInTurn(
        async () =>
          hasSignedOut() || createSessionFetch({ ...customer, ...shoppingPlace() }, signal),
      );
    }
    return session;
  } catch (error) {
    console.error('Error en validateSession:', error);
    return { errors: error };
  }
}

/** The platform writes the flag as true, 1 or "1"; its text "true" doesn't count. */
const isAuthenticated = (session: unknown): boolean =>
  Number(valueAt(session, 'namespaces.profile.isAuthenticated.value')) === 1 ||
  !!valueAt(session, 'namespaces.authentication');
