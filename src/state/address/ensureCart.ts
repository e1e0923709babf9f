import type { StateMachineAccess } from '@/framework/commerce/types';

import { useCartStore } from '../cart/useCartStore';
import { createCartFetch } from '../session/createCartFetch';
import { GeoManagerMachineConfig } from '../store/GeoManagerMachineConfig';
import { activeSalesChannel } from '../store/activeSalesChannel';

const { machineName } = GeoManagerMachineConfig;
const mark = '__ofid=';

let opening: Promise<string | undefined> | undefined;

/**
 * The id of the customer's cart. Who has none gets one, for which the platform is asked twice; nothing when
 * that fails. A cart that the address machine doesn't know was somebody else's.
 */
export function ensureCart(machines: StateMachineAccess): Promise<string | undefined> {
  const known: string | null | undefined = machines.getData(machineName)?.context.idCart;
  // Earlier versions of the app stored the field's name in its place.
  if (known && known !== 'idCart') return Promise.resolve(idOfDevice(known.replace(mark, '')));
  opening ??= openCart(machines).finally(() => {
    opening = undefined;
  });
  return opening;
}

/** The cart store sends its lines to the cart that it knows. */
function idOfDevice(known: string): string {
  const { orderFormId, saveOrderFormId } = useCartStore.getState();
  if (!orderFormId) saveOrderFormId(known);
  return orderFormId ?? known;
}

async function openCart(machines: StateMachineAccess): Promise<string | undefined> {
  const sc = activeSalesChannel(machines);
  const orderFormId =
    (await createCartFetch(sc)).orderFormId ?? (await createCartFetch(sc)).orderFormId;
  if (!orderFormId) return undefined;
  useCartStore.getState().saveOrderFormId(orderFormId);
  machines.send(machineName, 'SET-CART-ID', { idCart: mark + orderFormId });
  return orderFormId;
}
