import { commerceConfig } from '@/framework/config/commerceConfig';
import { machinesStarted } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { watchForSignOut, writeCookie } from '@/framework/storage/sessionCookies';

import { addressToAdopt } from '../../address/addressToAdopt';
import { chosenAddress } from '../../address/chosenAddress';
import { deliveryOf } from '../../address/deliveryOf';
import { rememberDelivery } from '../../address/rememberDelivery';
import { selectedAddresses } from '../../address/requests/selectedAddresses';
import { cartCookie } from '../../session/cartCookie';
import { activeSalesChannel } from '../../store/activeSalesChannel';
import type { OrderForm } from '../types';
import { createCartFetch } from './createCartFetch';
import { getOrderFormDataFetch } from './getOrderFormDataFetch';

/**
 * Opens a cart in the store where the customer shops; nothing when the platform gives none. On a phone without an
 * address it goes where the cart `kept` does, which waits for the customer in the other store. Else both would go to
 * the first address of their profile.
 */
export async function openCart(kept?: string): Promise<string | undefined> {
  // A cart can be asked for before the machines have started, for products that an earlier run has left.
  await machinesStarted();
  const hasSignedOut = watchForSignOut();
  // Asked first: with the new cart the session hears which shops serve the address.
  if (kept && !chosenAddress()) {
    const earlier = await ask((signal) => getOrderFormDataFetch(kept, signal));
    if (hasSignedOut()) return undefined;
    // The customer may have chosen one meanwhile.
    if (earlier.came === 'answer' && !chosenAddress()) adopt(earlier.answer);
  }
  const sc = activeSalesChannel();
  const cart = await ask((signal) => createCartFetch(sc, signal), { twice: true });
  const orderFormId = cart.came === 'answer' && cart.answer.orderFormId;
  if (!orderFormId || hasSignedOut()) return undefined;
  await agreeOnAddress(orderFormId, cart.answer);
  return orderFormId;
}

/** Has later requests and web pages use a cart that the app has already. */
export const showCart = (orderFormId: string): Promise<void> =>
  writeCookie(commerceConfig.variables.domain, cartCookie(orderFormId));

/** Has later requests and web pages use an earlier cart of the customer. Whether there still is one, its next read tells. */
export async function resumeCart(orderFormId: string): Promise<string> {
  const hasSignedOut = watchForSignOut();
  const cart = await ask((signal) => getOrderFormDataFetch(orderFormId, signal));
  if (hasSignedOut()) return orderFormId;
  await showCart(orderFormId);
  if (cart.came === 'answer') await agreeOnAddress(orderFormId, cart.answer);
  return orderFormId;
}

/**
 * Gives a cart the address that is chosen in the app, also if it has one: the platform sends a customer's new cart to
 * the first address of their profile. When none is chosen, the app takes over the cart's.
 */
async function agreeOnAddress(orderFormId: string, cart: Partial<OrderForm>) {
  const chosen = chosenAddress();
  if (chosen) {
    const delivery = deliveryOf(chosen);
    await ask((signal) => selectedAddresses(orderFormId, [delivery], signal), { twice: true });
  } else adopt(cart);
}

function adopt({ shippingData }: Partial<OrderForm>) {
  const known = addressToAdopt(shippingData?.selectedAddresses?.[0]);
  if (known) rememberDelivery(known);
}
