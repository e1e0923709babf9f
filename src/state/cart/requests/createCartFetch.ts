import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { watchForSignOut, writeCookie } from '@/framework/storage/sessionCookies';

import { chosenAddress } from '../../address/chosenAddress';
import arrayToStringGeo from '../../places/arrayToStringGeo';
import { cartCookie } from '../../session/cartCookie';
import { createSessionFetch, type SessionFields } from '../../session/createSessionFetch';
import { shoppingPlace } from '../../session/shoppingPlace';
import type { OrderForm } from '../types';
import { noteOrderForm } from './knownOrderForm';

/**
 * Opens an empty cart in the store with that sales channel, and has the session sell from there to whom it belongs.
 * Never rejects: without a cart the answer has `errors` and no `orderFormId`.
 */
export async function createCartFetch(
  sc: number | string,
  signal?: AbortSignal,
): Promise<Partial<OrderForm>> {
  const cart = await openOrderForm(sc, signal);
  if (cart.orderFormId) await createSessionFetch({ ...shopperOf(cart), sc }, signal);
  return cart;
}

/** Who buys a cart and where it goes, as the session is told. */
function shopperOf({ clientProfileData, shippingData }: Partial<OrderForm>): SessionFields {
  const address = shippingData?.address;
  const ofCart = {
    postalCode: address?.postalCode,
    geoCoordinates: arrayToStringGeo(address?.geoCoordinates),
  };
  // The address that the customer has chosen counts: the platform may have put another one into the cart.
  return { email: clientProfileData?.email, ...(chosenAddress() ? shoppingPlace() : ofCart) };
}

/** Opens the cart alone, and has later requests and web pages use it. Answers like `createCartFetch`. */
export async function openOrderForm(
  sc: number | string,
  signal?: AbortSignal,
): Promise<Partial<OrderForm>> {
  const { domain } = commerceConfig.variables;
  const hasSignedOut = watchForSignOut();
  try {
    const answer = await httpRequest(
      `${domain}/api/checkout/pub/orderForm?forceNewCart=true&sc=${sc}`,
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
        signal,
      },
    );
    if (!answer.ok) throw new Error(`HTTP error! status: ${answer.status}`);
    const orderForm: OrderForm = await answer.json();
    const { orderFormId } = orderForm;
    // The text "idCart" can stand in the place of a missing id.
    if (!orderFormId || orderFormId === 'idCart') throw new Error('The platform opened no cart');
    if (hasSignedOut()) throw new Error('The customer has signed out');
    await writeCookie(domain, cartCookie(orderFormId));
    noteOrderForm(orderFormId, Promise.resolve(orderForm));
    return orderForm;
  } catch (error) {
    console.error('Error en createCart:', error);
    return { errors: error };
  }
}
