import { ask, patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { chosenAddress } from '@/state/address/chosenAddress';
import { deliveryOf } from '@/state/address/deliveryOf';
import { isSamePlace } from '@/state/address/isSameAddress';
import { selectedAddresses } from '@/state/address/requests/selectedAddresses';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { sessionInTurn } from '@/state/session/sessionInTurn';

import { backUpChosenAddress } from './backUpAddress';

/**
 * Sends a cart to the address that the app shows, should the platform have none, or have taken another, such as the
 * first of the customer's profile. What takes too long is given up: from then on the customer sees where it goes. On
 * the page of a cart that `wasShown` they may have chosen another one, which stays.
 */
export async function resyncAddress(orderFormId: string, wasShown: boolean): Promise<void> {
  backUpChosenAddress();
  const call = new AbortController();
  const sending = sessionInTurn(() => sendWhereChosen(orderFormId, wasShown, call.signal));
  await atMost(patience, sending, undefined);
  call.abort();
}

async function sendWhereChosen(orderFormId: string, wasShown: boolean, signal: AbortSignal) {
  const cart = await ask(() => getOrderFormDataFetch(orderFormId, signal), { twice: true });
  const chosen = chosenAddress();
  if (cart.came !== 'answer' || !chosen || signal.aborted) return;
  const address = cart.answer.shippingData?.address;
  // Who picks an order up doesn't live there.
  const stays = wasShown || address?.addressType !== 'residential' || isSamePlace(address, chosen);
  if (address?.street && stays) return;
  await ask(() => selectedAddresses(orderFormId, [deliveryOf(chosen)], signal), { twice: true });
}
