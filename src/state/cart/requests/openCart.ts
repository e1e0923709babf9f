import { machinesStarted } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { addressToAdopt } from '../../address/addressToAdopt';
import { chosenAddress } from '../../address/chosenAddress';
import { deliveryOf } from '../../address/deliveryOf';
import { rememberDelivery } from '../../address/rememberDelivery';
import { selectedAddresses } from '../../address/requests/selectedAddresses';
import { createCartFetch } from '../../session/createCartFetch';
import { activeSalesChannel } from '../../store/activeSalesChannel';

/**
 * Opens a cart in the store where the customer shops; nothing when the platform gives none. It goes where the one before
 * would have gone. Who hasn't chosen an address yet gets the one that the platform knows of them.
 */
export async function openCart(): Promise<string | undefined> {
  // Products that an earlier run has left without a cart ask for one at once.
  await machinesStarted();
  const hasSignedOut = watchForSignOut();
  const sc = activeSalesChannel();
  const cart = await ask((signal) => createCartFetch(sc, signal), { twice: true });
  if (cart.came !== 'answer' || hasSignedOut()) return undefined;
  const { orderFormId, shippingData } = cart.answer;
  if (!orderFormId) return undefined;

  const chosen = chosenAddress();
  const known = addressToAdopt(shippingData?.selectedAddresses?.[0]);
  if (chosen) {
    const delivery = deliveryOf(chosen);
    await ask((signal) => selectedAddresses(orderFormId, [delivery], signal), { twice: true });
  } else if (known) rememberDelivery(known);
  return orderFormId;
}
