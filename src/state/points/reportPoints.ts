import { stateMachines } from '@/framework/machines/stateMachines';
import { reportError } from '@/framework/telemetry/reportError';

/** Reports that a member's points couldn't be read. `reason` is what the service has said to it. */
export function reportPoints(reason?: string): Promise<void> {
  const user = stateMachines.getData('authentication')?.context.user;
  return reportError({
    segment: 'API_ERRORS',
    tipo: 'API_CALL_FAILURE',
    mensaje: 'Error al obtener datos de puntos cirel',
    attributes: {
      service: 'userservice/points',
      description: reason || 'Fallo en llamada a API de puntos cirel',
      operation: 'fetch_points_data',
      severity: 'MEDIUM',
      component: 'PuntosCirel',
      email: user?.email,
      user_id: user?.id,
    },
  });
}
