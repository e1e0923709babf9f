import { httpRequest } from '@/device/http';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { watchForSignOut, writeCookie } from '@/framework/storage/sessionCookies';
import { noteOrderForm } from '@/state/cart/requests/knownOrderForm';
import type { OrderForm } from '@/state/cart/types';

import { chosenAddress } from '../address/chosenAddress';
import arrayToStringGeo from '../places/arrayToStringGeo';
import { cartCookie } from './cartCookie';
import { createSessionFetch } from './createSessionFetch';
import { shoppingPlace } from './shoppingPlace';

/**
 * Opens an empty cart in the store with that sales channel, and has later requests and web pages use it.
 * Never rejects: without a cart the answer has `errors` and no `orderFormId`.
 */
export async function createCartFetch(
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
    const { orderFormId, clientProfileData, shippingData } = orderForm;
    // The name of the field, in the place of its value, is no cart.
    if (!orderFormId || orderFormId === 'idCart') throw new Error('The platform opened no cart');
    if (hasSignedOut()) throw new Error('The customer has signed out');
    await writeCookie(domain, cartCookie(orderFormId));
    noteOrderForm(orderFormId, Promise.resolve(orderForm));
    const address = shippingData?.address;
    const ofCart = {
      postalCode: address?.postalCode,
      geoCoordinates: arrayToStringGeo(address?.geoCoordinates),
    };
    // The platform may have taken another than the customer has chosen, and it offers what can be had there.
    const place = chosenAddress() ? shoppingPlace() : ofCart;
    await createSessionFetch({ email: clientProfileData?.email, ...place, sc }, signal);
    return orderForm;
  } catch (error) {
    console.error('Error en createCart:', error);
    return { errors: error };
  }
}
