import type { CompiledHooks, JsonRecord } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { askHook } from '@/framework/requests/askHook';
import { shareRun } from '@/framework/requests/shareRun';
import { reportError } from '@/framework/telemetry/reportError';
import { valueAt } from '@/framework/utilities/valueAt';

import { activeSalesChannel } from '../store/activeSalesChannel';
import { createSessionFetch } from './createSessionFetch';
import { sessionInTurn } from './sessionInTurn';
import { shoppingPlace } from './shoppingPlace';

/**
 * Reads the platform's session, and has another one created when it doesn't know the customer or sells from the other
 * store. The session of a guest never knows them, so each of their visits is reported. Never rejects.
 */
export const validateSession = shareRun(async (hooks: CompiledHooks): Promise<void> => {
  const session = await askHook(hooks, 'useValidateSession');
  if (session.came === 'answer') {
    if (isValid(session.answer)) return;
    await report('invalid');
    const { postalCode, geoCoordinates } = shoppingPlace();
    if (postalCode && geoCoordinates) await createSession();
  }
  await report('renewing');
});

const isValid = (session: JsonRecord): boolean =>
  String(valueAt(session, 'namespaces.store.channel.value')) === String(activeSalesChannel()) &&
  !!valueAt(session, 'namespaces.authentication.storeUserEmail.value');

async function createSession(): Promise<void> {
  await sessionInTurn(() =>
    ask(async (signal) => {
      // The customer can have chosen another store or address while somebody else had the turn.
      const session = await createSessionFetch(shoppingPlace(), signal);
      if (session.errors) await report('failed', (session.errors as Error).message);
      return session;
    }),
  );
}

const reports = {
  invalid: {
    mensaje: 'Error al validar sesión del menú',
    service: 'useValidateSession',
    operation: 'menu_session_validation',
    description: 'Fallo en validación de sesión para menú',
  },
  renewing: {
    mensaje: 'Sesión inválida detectada en menú - creando nueva sesión',
    service: 'useValidateSession',
    operation: 'menu_session_validation',
    description: 'Sesión no autenticada o canal incorrecto - forzando nueva sesión',
  },
  failed: {
    mensaje: 'Error al crear sesión del menú',
    service: 'createSessionFetch',
    operation: 'menu_session_creation',
    description: 'Fallo en creación de sesión para menú',
  },
};

function report(what: keyof typeof reports, reason?: string): Promise<void> {
  const { mensaje, description, ...place } = reports[what];
  const user = stateMachines.getData('authentication')?.context.user;
  return reportError({
    segment: 'AUTHENTICATION_ERRORS',
    tipo: 'AUTH_SESSION_EXPIRED',
    mensaje,
    attributes: {
      ...place,
      description: reason || description,
      severity: 'MEDIUM',
      component: 'ProfileCustomer',
      email: user?.email,
      user_id: user?.id,
    },
  });
}
