import { reportForCustomer } from '@/state/session/reportForCustomer';

/** The checkout had to start again, with another session. */
export function reportExpiredSession(): Promise<void> {
  return reportForCustomer({
    segment: 'AUTHENTICATION_ERRORS',
    tipo: 'CHECKOUT_SESSION_EXPIRED',
    mensaje: 'Error al intentar obtener el token de autenticación en Checkout',
    attributes: {
      service: 'Checkout_safeReload',
      description: 'Fallo al intentar recargar WebView por token inválido o sesión expirada',
      operation: 'TOKEN_VALIDATION',
      severity: 'HIGH',
      component: 'Checkout',
    },
  });
}
