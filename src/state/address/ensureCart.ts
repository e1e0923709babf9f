import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';

import { isAddAddressFormFilled } from '../cart/rules/isAddAddressFormFilled';
import { useCartStore } from '../cart/useCartStore';
import type { GeoManagerContext } from '../machines/geoManager/definition';
import { createCartFetch } from '../session/createCartFetch';
import { GeoManagerMachineConfig } from '../store/GeoManagerMachineConfig';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { repeatOnce } from './repeatOnce';
import { selectedAddresses } from './requests/selectedAddresses';

const { machineName } = GeoManagerMachineConfig;

let opening: Promise<string | undefined> | undefined;

/**
 * The id of the customer's cart. Who has none gets one, for which the platform is asked twice; nothing when
 * that fails. The cart store forgets a cart that the platform has lost, and the address machine one that was
 * somebody else's.
 */
export function ensureCart(machines: StateMachineAccess): Promise<string | undefined> {
  const { orderFormId } = useCartStore.getState();
  const { idCart } = geoOf(machines);
  // Earlier versions of the app stored the field's name in its place.
  if (orderFormId && idCart && idCart !== 'idCart') return Promise.resolve(orderFormId);
  opening ??= openCart(machines).finally(() => {
    opening = undefined;
  });
  return opening;
}

const geoOf = (machines: StateMachineAccess): Partial<GeoManagerContext> =>
  machines.getData(machineName)?.context ?? {};

async function openCart(machines: StateMachineAccess): Promise<string | undefined> {
  // What is chosen from now on belongs to the next cart.
  if (useCartStore.getState().orderFormId) useCartStore.getState().saveOrderFormId(undefined);
  const sc = activeSalesChannel(machines);
  const { orderFormId } = await repeatOnce((signal) => createCartFetch(sc, signal));
  if (!orderFormId) return undefined;
  await sendToKnownAddress(orderFormId, machines);
  useCartStore.getState().saveOrderFormId(orderFormId);
  machines.send(machineName, 'SET-CART-ID', { idCart: `__ofid=${orderFormId}` });
  return orderFormId;
}

/** The next cart goes where the lost one would have gone. */
async function sendToKnownAddress(orderFormId: string, machines: StateMachineAccess) {
  const { addAddressForm } = geoOf(machines);
  if (!addAddressForm || !isAddAddressFormFilled(addAddressForm)) return;
  const { reload, department, geoCoordinates, ...address } = addAddressForm;
  if (!geoCoordinates?.length) return;
  const point = geoCoordinates.toString().split(',').map(Number);
  const delivery = { ...address, geoCoordinates: point, isDisposable: false };
  await repeatOnce((signal) => selectedAddresses(orderFormId, [delivery], signal));
}
