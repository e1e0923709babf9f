import { machinesStarted } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';

import { chosenAddress } from '../../address/chosenAddress';
import { deliveryOf } from '../../address/deliveryOf';
import { selectedAddresses } from '../../address/requests/selectedAddresses';
import { createCartFetch } from '../../session/createCartFetch';
import { activeSalesChannel } from '../../store/activeSalesChannel';

/** Opens a cart in the store where the customer shops; nothing when the platform gives none. */
export async function openCart(): Promise<string | undefined> {
  // Products that an earlier run has left without a cart ask for one at once.
  await machinesStarted();
  const sc = activeSalesChannel();
  const cart = await ask((signal) => createCartFetch(sc, signal), { twice: true });
  if (cart.came !== 'answer' || !cart.answer.orderFormId) return undefined;
  await sendToKnownAddress(cart.answer.orderFormId);
  return cart.answer.orderFormId;
}

/** It goes where the one before would have gone. */
async function sendToKnownAddress(orderFormId: string) {
  const address = chosenAddress();
  if (!address) return;
  const delivery = deliveryOf(address);
  if (!delivery.geoCoordinates?.length) return;
  await ask((signal) => selectedAddresses(orderFormId, [delivery], signal), { twice: true });
}
