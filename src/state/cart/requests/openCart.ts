import { machinesStarted } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { addressToAdopt } from '../../address/addressToAdopt';
import { chosenAddress } from '../../address/chosenAddress';
import { deliveryOf } from '../../address/deliveryOf';
import { rememberDelivery } from '../../address/rememberDelivery';
import { selectedAddresses } from '../../address/requests/selectedAddresses';
import type { AddressForm } from '../../machines/geoManager/definition';
import { createCartFetch } from '../../session/createCartFetch';
import { activeSalesChannel } from '../../store/activeSalesChannel';
import type { OrderForm } from '../types';

/** Opens a cart in the store where the customer shops; nothing when the platform gives none. */
export async function openCart(): Promise<string | undefined> {
  // Products that an earlier run has left without a cart ask for one at once.
  await machinesStarted();
  const hasSignedOut = watchForSignOut();
  const sc = activeSalesChannel();
  const cart = await ask((signal) => createCartFetch(sc, signal), { twice: true });
  const orderFormId = cart.came === 'answer' && cart.answer.orderFormId;
  if (!orderFormId || hasSignedOut()) return undefined;
  const address = chosenAddress();
  if (address) await sendTo(address, orderFormId);
  else takeOverAddress(cart.answer);
  return orderFormId;
}

/** It goes where the one before would have gone. */
async function sendTo(address: AddressForm, orderFormId: string) {
  const delivery = deliveryOf(address);
  await ask((signal) => selectedAddresses(orderFormId, [delivery], signal), { twice: true });
}

/** Nobody has to choose an address that the platform has in their profile. */
function takeOverAddress({ shippingData }: Partial<OrderForm>) {
  const known = addressToAdopt(shippingData?.selectedAddresses?.[0]);
  if (known) rememberDelivery(known);
}
