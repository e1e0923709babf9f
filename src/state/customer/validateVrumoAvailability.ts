import { stateMachines } from '@/framework/machines/stateMachines';

import { chosenAddress } from '../address/chosenAddress';
import { validateVrumoCoverage } from '../address/validateVrumoCoverage';
import { useCartStore } from '../cart/useCartStore';
import { pointOf } from '../places/pointOf';
import { isInCoverage } from '../store/admitToExpress';
import { getOrderForm } from './getOrderForm';

const chosenPoint = () => pointOf(chosenAddress()?.geoCoordinates);

/**
 * Notes whether the express store comes to where the orders go. Without an answer what was noted stays, and the result
 * is false.
 */
export async function validateVrumoAvailability(
  orderFormId = useCartStore.getState().orderFormId,
): Promise<boolean> {
  const chosen = chosenPoint();
  const ofCart = !chosen.length && orderFormId ? await getOrderForm(orderFormId) : undefined;
  const point = ofCart?.geoCoordinates ?? chosen;
  // Without an address there is nothing to find out.
  if (!point.length) return true;
  const isVrumo = await validateVrumoCoverage(point);
  // The customer may have chosen another address meanwhile.
  if (isVrumo === undefined || String(chosenPoint()) !== String(chosen)) return false;
  if (isVrumo !== isInCoverage()) {
    stateMachines.send('settingsStore', 'AVAILABLE_VRUMO', { isVrumo });
  }
  return true;
}
