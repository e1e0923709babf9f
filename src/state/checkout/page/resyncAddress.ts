import { stateMachines } from '@/framework/machines/stateMachines';
import { ask, patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { chosenAddress } from '@/state/address/chosenAddress';
import { deliveryOf, namedIn, receiverOf } from '@/state/address/deliveryOf';
import { isSameAddress, isSamePlace } from '@/state/address/isSameAddress';
import { selectedAddresses } from '@/state/address/requests/selectedAddresses';
import type { ProfileAddress, SelectedAddress } from '@/state/address/types';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { useCartStore } from '@/state/cart/useCartStore';
import { isMasked } from '@/state/customer/isMasked';
import { sessionInTurn } from '@/state/session/sessionInTurn';

import { backUpChosenAddress } from './backUpAddress';

/**
 * Gives a cart the address that the app shows, should the platform have none, or another one, such as the first of the
 * customer's profile. This is given up when it takes too long: the customer then sees the address on the page. If they
 * have seen the page of this cart before, they may have chosen another address there, which stays. `known` is the
 * cart's present address, if the caller has it: that spares a request. False when the platform sends the order elsewhere
 * all the same, of which the customer must hear.
 */
export async function resyncAddress(orderFormId: string, known?: ProfileAddress): Promise<boolean> {
  backUpChosenAddress();
  const call = new AbortController();
  const sending = sessionInTurn(() => sendWhereChosen(orderFormId, call.signal, known));
  const isSettled = await atMost(patience, sending, true);
  call.abort();
  return isSettled;
}

async function sendWhereChosen(
  orderFormId: string,
  signal: AbortSignal,
  known?: ProfileAddress,
): Promise<boolean> {
  const address = known ?? (await readAddress(orderFormId, signal));
  const chosen = chosenAddress();
  if (!address || !chosen || signal.aborted) return true;
  const delivery = deliveryOf(chosen);
  const wanted = canStay(address, delivery, orderFormId)
    ? withPresentNumber(address, chosen, orderFormId)
    : delivery;
  if (wanted) {
    const sent = await ask(() => selectedAddresses(orderFormId, [wanted], signal), { twice: true });
    if (sent.came === 'nothing') return true;
    const isTaken = sent.came === 'answer';
    const now = isTaken ? sent.answer.shippingData?.address : address;
    // Of a cart that goes nowhere its page asks where to. An answer with stars in it can be told by its id.
    const isThere =
      !now?.street || isSamePlace(now, wanted) || (isTaken && isSameAddress(now, wanted));
    if (!isTaken || !isThere) return isThere;
  }
  // Any other number that the cart has by the next time was given on its page. After a sign-out nothing is noted.
  const { number } = delivery;
  if (chosenAddress() && number !== chosen.number) {
    stateMachines.send('geoManager', 'NEW-ADDRESS-HANDLER', { name: 'number', value: number });
  }
  return true;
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
  // A pickup point stays, though it isn't an address of the customer.
  return address.addressType === 'pickup' || useCartStore.getState().shownCart === orderFormId;
}

/**
 * The cart's own address with the customer's present telephone, if it has an earlier one of theirs. One that they gave
 * on the page stays.
 */
function withPresentNumber(
  address: ProfileAddress,
  chosen: ProfileAddress,
  orderFormId: string,
): SelectedAddress | undefined {
  const isFromPage =
    useCartStore.getState().shownCart === orderFormId && address.number !== chosen.number;
  const receiver = receiverOf(address);
  const isPresent = !namedIn(address.number) || address.number === receiver.number;
  return isFromPage || isPresent ? undefined : { ...address, ...receiver, isDisposable: false };
}

/** Whether the cart names a receiver, if the app knows one: a guest who gave the address may have signed in since. */
const knowsReceiver = (address: ProfileAddress, delivery: SelectedAddress): boolean =>
  (['receiverName', 'number'] as const).every(
    (field) =>
      isMasked(address[field]) ||
      namedIn(address[field]) ||
      (address[field] ?? '') === (delivery[field] ?? ''),
  );
