import { since } from '@/device/clock';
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
import { useShopChanges } from '../store/useShopChanges';
import { cartCookie } from './cartCookie';
import {
  channelInDoubt,
  createSessionFetch,
  doubtPlace,
  isSessionOld,
  knowsPlace,
  type SessionFields,
} from './createSessionFetch';
import { parseJwt } from './parseJwt';
import { sessionInTurn } from './sessionInTurn';
import { shoppingPlace } from './shoppingPlace';
import { signedInUser } from './signedInUser';
import { validateSC } from './validateSC';

/** A service in trouble isn't asked at each press to name the customer's shops anew. */
const renewalPause = 10 * 60_000;
/** Another address or store, and who wants to pay, wait for it. */
const longestRenewal = 4000;
let renewedAt = 0;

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
  const isRight =
    channels.every((channel) => channel === sc) && (await knowsPlace(shoppingPlace()));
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
export const tellSession = (email: string) => sessionInTurn(() => tell(email));

const tell = (email?: string) => tellPlace({ email, ...shoppingPlace() });

/** Tells the session who shops where. Without an answer it may know or not, so `mendSession` tells it anew. */
export async function tellPlace(fields: SessionFields, limit?: AbortSignal) {
  await doubtPlace();
  return ask((signal) => createSessionFetch(fields, signal), { twice: true, limit });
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
