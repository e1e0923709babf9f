import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { ask } from '@/framework/requests/ask';
import { askHookInTime } from '@/framework/requests/askHook';
import { shareRun } from '@/framework/requests/shareRun';
import { valueAt } from '@/framework/utilities/valueAt';

import { activeSalesChannel } from '../store/activeSalesChannel';
import { createSessionFetch } from './createSessionFetch';
import { reportSession, type SessionChecker } from './reportSession';
import { sessionInTurn } from './sessionInTurn';
import { shoppingPlace } from './shoppingPlace';

/**
 * Reads the platform's session, and has another one created when it doesn't know the customer or sells from the other
 * store. The session of a guest never knows them, so each of their visits is reported. Never rejects.
 */
export const validateSession = shareRun(
  async (hooks: CompiledHooks, checker: SessionChecker): Promise<void> => {
    const session = await askHookInTime(hooks, 'useValidateSession');
    if (session.came === 'nothing') return reportSession(checker, 'unread');
    // A platform that refuses to tell of a session, or has none, doesn't know the customer either.
    if (session.came === 'answer' && isValid(session.answer)) return;
    await reportSession(checker, 'unfit');
    const { postalCode, geoCoordinates } = shoppingPlace();
    // Points don't depend on the customer's address.
    const needsAddress = checker !== 'PuntosCirel';
    if (!needsAddress || (postalCode && geoCoordinates)) await createSession(checker);
    await reportSession(checker, 'renewed');
  },
);

const isValid = (session: JsonRecord): boolean =>
  String(valueAt(session, 'namespaces.store.channel.value')) === String(activeSalesChannel()) &&
  !!valueAt(session, 'namespaces.authentication.storeUserEmail.value');

async function createSession(checker: SessionChecker): Promise<void> {
  await sessionInTurn(() =>
    ask(async (signal) => {
      // The customer can have chosen another store or address while somebody else had the turn.
      const session = await createSessionFetch(shoppingPlace(), signal);
      if (session.errors) await reportSession(checker, 'failed', (session.errors as Error).message);
      return session;
    }),
  );
}
