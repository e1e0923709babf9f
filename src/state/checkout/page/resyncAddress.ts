import { ask, patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { chosenAddress } from '@/state/address/chosenAddress';
import { deliveryOf, namedIn } from '@/state/address/deliveryOf';
import { isSamePlace } from '@/state/address/isSameAddress';
import { selectedAddresses } from '@/state/address/requests/selectedAddresses';
import type { ProfileAddress, SelectedAddress } from '@/state/address/types';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { useCartStore } from '@/state/cart/useCartStore';
import { sessionInTurn } from '@/state/session/sessionInTurn';

import { backUpChosenAddress } from './backUpAddress';

/**
 * Sends a cart to the address that the app shows, should the platform have none, or have taken another, such as the
 * first of the customer's profile. What takes too long is given up: from then on the customer sees where it goes. On
 * the page of a cart that was shown before they may have chosen another one, which stays. Who knows where it goes now
 * says so, and spares another question.
 */
export async function resyncAddress(orderFormId: string, known?: ProfileAddress): Promise<void> {
  backUpChosenAddress();
  const call = new AbortController();
  const sending = sessionInTurn(() => sendWhereChosen(orderFormId, call.signal, known));
  await atMost(patience, sending, undefined);
  call.abort();
}

async function sendWhereChosen(orderFormId: string, signal: AbortSignal, known?: ProfileAddress) {
  const address = known ?? (await readAddress(orderFormId, signal));
  const chosen = chosenAddress();
  if (!address || !chosen || signal.aborted) return;
  const delivery = deliveryOf(chosen);
  if (canStay(address, delivery, orderFormId)) return;
  await ask(() => selectedAddresses(orderFormId, [delivery], signal), { twice: true });
}

async function readAddress(
  orderFormId: string,
  signal: AbortSignal,
): Promise<ProfileAddress | undefined> {
  const cart = await ask(() => getOrderFormDataFetch(orderFormId, signal));
  return cart.came === 'answer' ? (cart.answer.shippingData?.address ?? {}) : undefined;
}

function canStay(address: ProfileAddress, delivery: SelectedAddress, orderFormId: string): boolean {
  if (!address.street) return false;
  if (isSamePlace(address, delivery)) return knowsReceiver(address, delivery);
  // Who picks an order up doesn't live there.
  return address.addressType === 'pickup' || useCartStore.getState().shownCart === orderFormId;
}

/** Who has given an address as a guest may have signed in since. */
const knowsReceiver = (address: ProfileAddress, delivery: SelectedAddress): boolean =>
  (['receiverName', 'number'] as const).every(
    (field) => namedIn(address[field]) || (address[field] ?? '') === (delivery[field] ?? ''),
  );
