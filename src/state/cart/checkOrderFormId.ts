import type { CookieMap } from '@/device/cookies';
import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import { storageHelper } from '@/framework/storage/storageHelper';
import { reportError } from '@/framework/telemetry/reportError';
import { valueAt } from '@/framework/utilities/valueAt';

import { useCartStore } from './useCartStore';

const idIn = (cookieValue?: string | null) => cookieValue?.replace('__ofid=', '') ?? '';

/** Reports when the places that remember the cart's id name different carts. Repairs nothing. */
export async function checkOrderFormId(
  StateMachine: Pick<StateMachineAccess, 'getData'>,
  cookies: CookieMap,
  user?: { email?: string; id?: string } | null,
): Promise<void> {
  const ids = {
    cookie_ofid: idIn(cookies['checkout.vtex.com']?.value),
    store_ofid: useCartStore.getState().orderFormId ?? '',
    machine_ofid: idIn(StateMachine.getData('geoManager')?.context.idCart),
    // A record that can't be read counts as an empty one.
    local_ofid: valueAt(await storageHelper.getData('cart-storage'), 'state.orderFormId') ?? '',
  };
  if (new Set(Object.values(ids)).size === 1) return;

  await reportError({
    segment: 'CART_INCONSISTENCY',
    tipo: 'ORDER_FORM_ID_MISMATCH',
    mensaje: 'Inconsistencia en OrderFormId entre fuentes',
    attributes: {
      service: 'CartValidation',
      description: 'OrderFormId mismatch detected',
      operation: 'VALIDATE_ORDERFORM_ID',
      severity: 'LOW',
      component: 'Cart',
      email: user?.email,
      user_id: user?.id,
      ...ids,
    },
  });
}
