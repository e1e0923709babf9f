import { since } from '@/device/clock';
import { cookieJar } from '@/device/cookies';
import { storage } from '@/device/storage';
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
import { useShopChanges } from '../store/useShopChanges';
import { cartCookie } from './cartCookie';
import {
  channelInDoubt,
  createSessionFetch,
  isSessionOld,
  knowsPlace,
  type SessionFields,
} from './createSessionFetch';
import { parseJwt } from './parseJwt';
import { sessionInTurn } from './sessionInTurn';
import { shoppingPlace } from './shoppingPlace';
import { signedInUser } from './signedInUser';
import { validateSC } from './validateSC';

/** The storage key of a note that the session may not know yet where the customer's orders go. */
const untold = 'session-untold-address';
const note = () => storage.setItem(untold, 'true').catch(() => {});
/** Whether there is a place to tell since the session was last told of one. At the start only the note knows. */
let isAddressUntold: boolean | undefined;

/** A service in trouble isn't asked at each press to name the customer's shops anew. */
const renewalPause = 10 * 60_000;
/** Another address or store, and who wants to pay, wait for it. */
const longestRenewal = 4000;
let renewedAt = 0;

/**
 * Has the next `mendSession` tell the session where the customer's orders go, also in a later run of the app. The
 * session offers what can be had there.
 */
export function tellAddressLater(): void {
  isAddressUntold = true;
  void note();
}

/**
 * Makes the platform's cookies match the customer's store and cart. After a change of store that failed, or during
 * which the app was closed, they can be those of the other store. Sends nothing if all is well.
 */
export const mendSession = (): Promise<void> =>
  sessionInTurn(mend).catch((error) => console.warn('The session could not be mended', error));

/** Mends the session once a lost connection is back. What failed without one says nothing of the service. */
export function mendAfterLoss(): Promise<void> {
  renewedAt = 0;
  return mendSession();
}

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
  // Read once: later it can be the note of another tab, which is telling of an address that isn't known here.
  const noted = isAddressUntold ?? (await storage.getItem(untold).catch(() => null));
  isAddressUntold ??= !!noted;
  // Nobody tells of an address that has come back with an earlier cart.
  const isThere = !isAddressUntold && (await knowsPlace(shoppingPlace()));
  const isRight = channels.every((channel) => channel === sc) && isThere;
  const shops = await shopsNamed();
  const isDue = shops !== '' && since(renewedAt) > renewalPause && (await isSessionOld());
  if ((isRight && !isDue) || hasSignedOut()) return;
  const email = signedInUser()?.email;
  await (isRight ? renew(email) : tell(email));
  // What the customer sees may have been asked for with the old cookie.
  const isNews = (await shopsNamed()) !== shops;
  if (isNews && !hasSignedOut()) useShopChanges.setState((count) => count + 1, true);
}

/** The shops that serve the customer's address, as the session's cookie names them; none before it knows one. */
const shopsNamed = (): Promise<string> =>
  validateSC().then(
    ({ regionId }) => regionId ?? '',
    () => '',
  );

/** Has the session name the shops of today. If that fails, those of another day do for a while. */
async function renew(email?: string): Promise<void> {
  renewedAt = Date.now();
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), longestRenewal);
  await createSessionFetch({ email, ...shoppingPlace() }, call.signal);
  clearTimeout(timer);
}

/** Has the platform's session know who shops from now on, and where. */
export const tellSession = (email: string): Promise<void> => sessionInTurn(() => tell(email));

async function tell(email?: string): Promise<void> {
  await tellPlace({ email, ...shoppingPlace() });
  await confirmPlace();
}

/** Tells the session where the customer's orders go. `mendSession` tells it anew until `confirmPlace` is called. */
export async function tellPlace(fields: SessionFields, limit?: AbortSignal) {
  isAddressUntold = false;
  await note();
  const told = await ask((signal) => createSessionFetch(fields, signal), { twice: true, limit });
  if (told.came !== 'answer') isAddressUntold = true;
  return told;
}

/** Notes that session and phone have the same place, unless there is another one to tell by now. */
export async function confirmPlace(): Promise<void> {
  if (!isAddressUntold) await storage.removeItem(untold).catch(() => {});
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
  const cookie = jar.vtex_segment?.value;
  const record = recorded.vtex_segment;
  const isOpen = !!(cookie || record || jar.vtex_session);
  // Most requests carry the cookie alone: where it is missing, the record is no proof of any channel.
  const channels = isOpen ? [cookie, record ?? cookie].map(channelOf) : [];
  return inDoubt && isOpen ? [...channels, Number(inDoubt)] : channels;
}

function channelOf(token = ''): number {
  try {
    return Number(parseJwt(token).channel);
  } catch {
    return NaN;
  }
}
