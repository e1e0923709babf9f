import { reportForCustomer } from './reportForCustomer';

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

export type SessionChecker = 'ProfileCustomer' | 'OrderList' | 'PuntosCirel';
type SessionFinding = 'unfit' | 'renewed' | 'unread' | 'failed';

/** What is said of a session, by the component that has looked at it. Not each says everything. */
const reports: Record<SessionChecker, Partial<Record<SessionFinding, SessionReport>>> = {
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
  PuntosCirel: {
    unread: check(
      'points',
      'Error al validar sesión de puntos',
      'Fallo en validación de sesión para puntos cirel',
    ),
    failed: {
      mensaje: 'Error al crear sesión de puntos',
      description: 'Fallo en creación de sesión para puntos cirel',
      service: 'createSessionFetch',
      operation: 'points_session_creation',
    },
  },
};

/** Reports what was found wrong with a session. `reason` takes the place of the usual description. */
export async function reportSession(
  component: SessionChecker,
  what: SessionFinding,
  reason?: string,
): Promise<void> {
  const report = reports[component][what];
  if (!report) return;
  const { mensaje, description, ...request } = report;
  await reportForCustomer({
    segment: 'AUTHENTICATION_ERRORS',
    tipo: 'AUTH_SESSION_EXPIRED',
    mensaje,
    attributes: {
      ...request,
      description: reason || description,
      severity: 'MEDIUM',
      component,
    },
  });
}
