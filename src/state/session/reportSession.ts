import { stateMachines } from '@/framework/machines/stateMachines';
import { reportError } from '@/framework/telemetry/reportError';

interface SessionReport {
  mensaje: string;
  description: string;
  service: string;
  operation: string;
}

const check = (place: string, mensaje: string, description: string): SessionReport => ({
  mensaje,
  description,
  service: 'useValidateSession',
  operation: `${place}_session_validation`,
});
const creation = (place: string, name: string): SessionReport => ({
  mensaje: `Error al crear sesión del ${name}`,
  description: `Fallo en creación de sesión para ${name}`,
  service: 'createSessionFetch',
  operation: `${place}_session_creation`,
});

const renewedInMenu = check(
  'menu',
  'Sesión inválida detectada en menú - creando nueva sesión',
  'Sesión no autenticada o canal incorrecto - forzando nueva sesión',
);

/** What is said of a session, by the component that has looked at it. */
const reports = {
  ProfileCustomer: {
    unfit: check(
      'menu',
      'Error al validar sesión del menú',
      'Fallo en validación de sesión para menú',
    ),
    renewed: renewedInMenu,
    unread: renewedInMenu,
    failed: creation('menu', 'menú'),
  },
  OrderList: {
    unfit: check(
      'orders',
      'Sesión inválida detectada en orders - creando nueva sesión',
      'Sesión no autenticada o canal incorrecto en orders - forzando nueva sesión',
    ),
    renewed: check(
      'orders',
      'Error al validar sesión de orders',
      'Evento: Se hizo logout por error de cookies Orders',
    ),
    unread: check(
      'orders',
      'Error al validar sesión de orders',
      'Fallo en validación de sesión para orders',
    ),
    failed: creation('home', 'home'),
  },
} satisfies Record<string, Record<string, SessionReport>>;

export type SessionChecker = keyof typeof reports;

/** `reason` takes the place of the usual description. */
export function reportSession(
  component: SessionChecker,
  what: 'unfit' | 'renewed' | 'unread' | 'failed',
  reason?: string,
): Promise<void> {
  const { mensaje, description, ...request } = reports[component][what];
  const user = stateMachines.getData('authentication')?.context.user;
  return reportError({
    segment: 'AUTHENTICATION_ERRORS',
    tipo: 'AUTH_SESSION_EXPIRED',
    mensaje,
    attributes: {
      ...request,
      description: reason || description,
      severity: 'MEDIUM',
      component,
      email: user?.email,
      user_id: user?.id,
    },
  });
}
