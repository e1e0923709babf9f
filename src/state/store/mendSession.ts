import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import { writeCookie } from '@/framework/storage/sessionCookies';

import { useCartStore } from '../cart/useCartStore';
import { cartCookie } from '../session/cartCookie';
import { createSessionFetch } from '../session/createSessionFetch';
import { activeSalesChannel } from './activeSalesChannel';
import { validateSC } from './validateSC';

/** The sales channel of the store that the platform's session sells from; nothing while there is no session. */
export const sessionChannel = (): Promise<number | undefined> =>
  validateSC().then(
    ({ channel }) => Number(channel),
    () => undefined,
  );

/**
 * Has the platform's cookies speak of the store and the cart that the customer is in. A change of stores that failed,
 * or that ended with the app, can leave those of the other store.
 */
export async function mendSession(): Promise<void> {
  const { domain } = commerceConfig.variables;
  const { orderFormId } = useCartStore.getState();
  const jar = await cookieJar.get(domain);
  if (orderFormId && jar['checkout.vtex.com']?.value !== cartCookie(orderFormId).value) {
    await writeCookie(domain, cartCookie(orderFormId));
  }

  const sc = activeSalesChannel();
  const channel = await sessionChannel();
  if (channel === undefined || channel === sc) return;
  const { postalCode, geoCoordinates } =
    stateMachines.getData('geoManager')?.context.addAddressForm ?? {};
  const place = { postalCode, geoCoordinates: geoCoordinates?.toString() };
  await ask((signal) => createSessionFetch({ ...place, sc }, signal), { twice: true });
}
