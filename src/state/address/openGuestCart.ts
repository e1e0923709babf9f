/*
 * Gets a cart id from the cart store and hands it to the caller. Around that step it compares the
 * cart id that the geoManager machine holds, and it reads the user from the authentication
 * machine. A changed id together with a known user leads to a report, which doesn't alter the
 * result.
 */
import { stateMachines } from '@/framework/machines/stateMachines';
import { reportError } from '@/framework/telemetry/reportError';
import { useCartStore } from '@/state/cart/useCartStore';
import { GeoManagerMachineConfig } from '@/state/store/GeoManagerMachineConfig';

/** The id of a guest's cart, which holds their addresses. Reports when one is opened for somebody we know. */
export async function openGuestCart(): Promise<string | undefined> {
  const knownCart = () =>
    stateMachines.getData(GeoManagerMachineConfig.machineName)?.context.idCart;
  // Has to be read before `ensureCart` is awaited. Taken afterwards, it would equal the second
  // reading and nothing would be reported.
  const before = knownCart();
  const orderFormId = await useCartStore.getState().ensureCart();
  const user = stateMachines.getData('authentication')?.context.user;
  if (orderFormId && knownCart() !== before && user?.id && user.email) {
    reportError({
      segment: 'AUTHENTICATION_ERRORS',
      tipo: 'AUTH_TOKEN_FAILURE',
      mensaje: 'Configuración de contexto de usuario anónimo en Domicile',
      attributes: {
        service: 'CrashlyticsSetup',
        description: `Setting anonymous user context - OrderForm: ${orderFormId}, User: ${user.id}`,
        operation: 'ANONYMOUS_USER_CONTEXT',
        severity: 'LOW',
        component: 'Domicile',
        email: user.email,
        user_id: user.id,
        orderForm_Id: orderFormId,
      },
    });
  }
  return orderFormId;
}
