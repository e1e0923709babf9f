import { cookieJar } from '@/device/cookies';
import { commerceConfig } from '@/framework/config/commerceConfig';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask } from '@/framework/requests/ask';
import {
  recordedSessionValues,
  watchForSignOut,
  writeCookie,
} from '@/framework/storage/sessionCookies';

import { useCartStore } from '../cart/useCartStore';
import { activeSalesChannel } from '../store/activeSalesChannel';
import { cartCookie } from './cartCookie';
import { channelInDoubt, createSessionFetch } from './createSessionFetch';
import { parseJwt } from './parseJwt';
import { sessionInTurn } from './sessionInTurn';
import { shoppingPlace } from './shoppingPlace';
import { signedInUser } from './signedInUser';

let isAddressUntold = false;

/**
 * Has the next `mendSession` tell the session where the customer's orders go, as that couldn't be told now. The session
 * offers what can be had there.
 */
export function tellAddressLater(): void {
  isAddressUntold = true;
}

/**
 * Makes the platform's cookies match the customer's store and cart. After a change of store that failed, or during
 * which the app was closed, they can be those of the other store. Sends nothing if all is well.
 */
export const mendSession = (): Promise<void> =>
  sessionInTurn(mend).catch((error) => console.warn('The session could not be mended', error));

async function mend(): Promise<void> {
  const hasSignedOut = watchForSignOut();
  await useCartStore.getState().restored();
  // Before the machines run nobody knows the store.
  if (!stateMachines.getData('settingsStore')) return;

  const { domain } = commerceConfig.variables;
  const jar = await cookieJar.get(domain);
  const { orderFormId } = useCartStore.getState();
  const isOther = orderFormId && jar['checkout.vtex.com']?.value !== cartCookie(orderFormId).value;
  if (isOther && !hasSignedOut()) await writeCookie(domain, cartCookie(orderFormId));

  const sc = activeSalesChannel();
  const channels = await sessionChannels();
  const isRight = channels.every((channel) => channel === sc) && !isAddressUntold;
  if (isRight || hasSignedOut()) return;
  await tell(signedInUser()?.email);
}

/** Has the platform's session know who shops from now on, and where. */
export const tellSession = (email: string): Promise<void> => sessionInTurn(() => tell(email));

async function tell(email?: string): Promise<void> {
  // Reset before the answer comes: another address may have to be told by then.
  isAddressUntold = false;
  const told = await ask((signal) => createSessionFetch({ email, ...shoppingPlace() }, signal), {
    twice: true,
  });
  if (told.came !== 'answer') tellAddressLater();
}

/**
 * The sales channels that the platform's session may sell from: those in its two records, which differ when the app was
 * closed between writing them, and one that it was told of but hasn't confirmed. Empty without a session.
 */
export async function sessionChannels(): Promise<number[]> {
  const [jar, recorded, inDoubt] = await Promise.all([
    cookieJar.get(commerceConfig.variables.domain),
    recordedSessionValues(),
    channelInDoubt(),
  ]);
  const tokens = [jar.vtex_segment?.value, recorded.vtex_segment].filter((token) => !!token);
  const channels = tokens.map(channelOf);
  const isOpen = channels.length > 0 || !!jar.vtex_session;
  return inDoubt && isOpen ? [...channels, Number(inDoubt)] : channels;
}

function channelOf(token = ''): number {
  try {
    return Number(parseJwt(token).channel);
  } catch {
    return NaN;
  }
}
