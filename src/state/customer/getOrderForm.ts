import { ask } from '@/framework/requests/ask';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { chosenAddress } from '../address/chosenAddress';
import type { ProfileAddress, SelectedAddress } from '../address/types';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { knownOrderForm } from '../cart/requests/knownOrderForm';
import type { OrderForm } from '../cart/types';
import { pointOf } from '../places/pointOf';
import { isSignedIn } from '../session/isSignedIn';
import { attributeEvents } from './attributeEvents';

/** Where the platform's cart goes, with what the device knows of the address. */
export interface OrderFormAddress extends SelectedAddress {
  geoCoordinates: number[];
}

/** The address of a cart, without a street where the platform has none. Nothing when it doesn't answer. */
export async function getOrderForm(orderFormId: string): Promise<OrderFormAddress | undefined> {
  const hasSignedOut = watchForSignOut();
  const orderForm = await readOrderForm(orderFormId);
  if (!orderForm) return undefined;
  if (orderForm.userProfileId && !hasSignedOut()) attributeEvents(orderForm.userProfileId);
  const { department, reload, ...ofDevice } = chosenAddress() ?? {};
  const ofCart: ProfileAddress | undefined = orderForm.shippingData?.selectedAddresses?.[0];
  return {
    ...ofCart,
    // The device has the last word, where it says something.
    ...Object.fromEntries(Object.entries(ofDevice).filter(([, value]) => value)),
    street: ofCart?.street,
    geoCoordinates: pointOf(ofCart?.geoCoordinates),
    isDisposable: false,
    country: 'COL',
  };
}

/** The cart as it is known. One that was read before the customer signed in may be without their address. */
async function readOrderForm(orderFormId: string): Promise<Partial<OrderForm> | undefined> {
  const known = await ask(async () => knownOrderForm(orderFormId));
  if (known.came === 'answer' && !(known.answer.loggedIn === false && isSignedIn())) {
    return known.answer;
  }
  const read = await ask((signal) => getOrderFormDataFetch(orderFormId, signal));
  return read.came === 'answer' ? read.answer : undefined;
}
