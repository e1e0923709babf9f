import { reportForCustomer } from '../session/reportForCustomer';

/** Reports that a member's points couldn't be read. `reason` is what is known of why. */
export function reportPoints(reason?: string): Promise<void> {
  return reportForCustomer({
    segment: 'API_ERRORS',
    tipo: 'API_CALL_FAILURE',
    mensaje: 'Error al obtener datos de puntos cirel',
    attributes: {
      service: 'userservice/points',
      description: reason || 'Fallo en llamada a API de puntos cirel',
      operation: 'fetch_points_data',
      severity: 'MEDIUM',
      component: 'PuntosCirel',
    },
  });
}
