import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';

import { isAddAddressFormFilled } from '../cart/rules/isAddAddressFormFilled';
import { useCartStore } from '../cart/useCartStore';
import type { GeoManagerContext } from '../machines/geoManager/definition';
import { createCartFetch } from '../session/createCartFetch';
import { GeoManagerMachineConfig } from '../store/GeoManagerMachineConfig';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { selectedAddresses } from './requests/selectedAddresses';

const { machineName } = GeoManagerMachineConfig;

let opening: Promise<string | undefined> | undefined;

/**
 * The id of the customer's cart. Who has none gets one, for which the platform is asked twice; nothing when
 * that fails. The cart store forgets a cart that the platform has lost, and the address machine one that was
 * somebody else's.
 */
export function ensureCart(): Promise<string | undefined> {
  const { orderFormId } = useCartStore.getState();
  const { idCart } = geoOf();
  // Earlier versions of the app stored the field's name in its place.
  if (orderFormId && idCart && idCart !== 'idCart') return Promise.resolve(orderFormId);
  opening ??= openCart().finally(() => {
    opening = undefined;
  });
  return opening;
}

const geoOf = (): Partial<GeoManagerContext> => stateMachines.getData(machineName)?.context ?? {};

async function openCart(): Promise<string | undefined> {
  // What is chosen from now on belongs to the next cart.
  if (useCartStore.getState().orderFormId) useCartStore.getState().saveOrderFormId(undefined);
  const sc = activeSalesChannel();
  const cart = await ask((signal) => createCartFetch(sc, signal), { twice: true });
  if (cart.came !== 'answer' || !cart.answer.orderFormId) return undefined;
  const { orderFormId } = cart.answer;
  await sendToKnownAddress(orderFormId);
  useCartStore.getState().saveOrderFormId(orderFormId);
  stateMachines.send(machineName, 'SET-CART-ID', { idCart: `__ofid=${orderFormId}` });
  return orderFormId;
}

/** The next cart goes where the lost one would have gone. */
async function sendToKnownAddress(orderFormId: string) {
  const { addAddressForm } = geoOf();
  if (!addAddressForm || !isAddAddressFormFilled(addAddressForm)) return;
  const { reload, department, geoCoordinates, ...address } = addAddressForm;
  if (!geoCoordinates?.length) return;
  const point = geoCoordinates.toString().split(',').map(Number);
  const delivery = { ...address, geoCoordinates: point, isDisposable: false };
  await ask((signal) => selectedAddresses(orderFormId, [delivery], signal), { twice: true });
}
