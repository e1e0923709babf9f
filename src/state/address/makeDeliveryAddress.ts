import { ask } from '@/framework/requests/ask';
import { atMost, untilLimit } from '@/framework/requests/atMost';
import { beginWithin } from '@/framework/requests/beginWithin';
import { answered, nothing, readPart, type Reply, tooLate } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askAboutCart } from '../cart/askAboutCart';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import type { OrderForm } from '../cart/types';
import { useCartStore } from '../cart/useCartStore';
import arrayToStringGeo from '../places/arrayToStringGeo';
import { tellPlace } from '../session/mendSession';
import { sessionInTurn } from '../session/sessionInTurn';
import { activeSalesChannel, expressChannel } from '../store/activeSalesChannel';
import { receiverOf } from './deliveryOf';
import { findPlace } from './findPlace';
import { isSamePlace } from './isSameAddress';
import type { KeepAddress } from './profileAddresses';
import { rememberDelivery } from './rememberDelivery';
import { selectedAddresses } from './requests/selectedAddresses';
import type { SelectedAddress } from './types';
import { validateVrumoCoverage } from './validateVrumoCoverage';

export type Delivery =
  | { outcome: 'changed'; address: SelectedAddress; segmentToken?: string }
  /**
   * The address wasn't found, the express store doesn't deliver there, the profile or the cart has refused it, or a
   * request has failed.
   */
  | { outcome: 'unknown' | 'uncovered' | 'refused' | 'failed' };

/** How long a change of address may take, and after it the reading of a cart that hasn't answered. */
const longestChange = 11_000;
const longestCheck = 4_000;
/**
 * How long a change in the main store waits to learn whether the express store delivers there too. The home asks again.
 */
const longestCoverage = 2_000;

interface Limits {
  limit: AbortSignal;
  /** Ends the waiting for the cart, should it not have taken the address by the other one. */
  cartLimit: AbortSignal;
}

/**
 * Has the customer's orders delivered to an address from now on; every choice of an address goes through here. If
 * several are chosen at once, the last one counts. `keep` saves the address in the customer's profile.
 */
export function makeDeliveryAddress(wanted: SelectedAddress, keep?: KeepAddress) {
  const [change, cart] = [new AbortController(), new AbortController()];
  const timers = [
    setTimeout(() => change.abort(), longestChange),
    // An earlier change of the cart that is silent can hold the address up until then.
    setTimeout(() => cart.abort(), longestChange + longestCheck),
  ];
  const limits = { limit: change.signal, cartLimit: cart.signal };
  const late: Delivery = { outcome: 'failed' };
  return beginWithin(
    longestChange,
    (begin) => sessionInTurn(async () => (begin() ? changeTo(wanted, limits, keep) : late)),
    late,
  )
    .catch((error) => failed('An answer makes no sense', error))
    .finally(() => timers.forEach((timer) => clearTimeout(timer)));
}

/**
 * Changes the platform's cart first and the device's records last, so that a failure leaves orders going where they
 * went. Only the customer's profile may have the address by then.
 */
async function changeTo(
  wanted: SelectedAddress,
  limits: Limits,
  keep?: KeepAddress,
): Promise<Delivery> {
  const { limit } = limits;
  const sc = activeSalesChannel();
  const isExpress = sc === expressChannel;
  const hasSignedOut = watchForSignOut();

  const place = await findPlace(wanted, limit);
  if (place.came !== 'answer') return failed('Nobody could look for the address', place);
  if (!place.answer) return { outcome: 'unknown' };
  const { codeDane: postalCode, geoCoordinates, dirtrad: reference, neighborhood } = place.answer;
  const where = { postalCode, geoCoordinates, reference, neighborhood };
  const located = { ...wanted, ...receiverOf(wanted), ...where };

  const covering = untilLimit(limit, validateVrumoCoverage(geoCoordinates), undefined);
  if (isExpress) {
    const isCovered = await covering;
    if (isCovered === undefined) return failed('Nobody knows who delivers there');
    if (!isCovered) return { outcome: 'uncovered' };
  }
  const attached = await attach(located, limits, keep);
  if (attached.came !== 'answer') {
    const outcome = attached.came === 'refusal' ? 'refused' : 'failed';
    return failed('Profile or cart have not taken it', attached, outcome);
  }

  const address = { ...attached.answer, geoCoordinates: arrayToStringGeo(geoCoordinates) };
  const session = await tellPlace(
    { postalCode, geoCoordinates: address.geoCoordinates, sc },
    limit,
  );
  const isCovered = await atMost(longestCoverage, covering, undefined);

  if (hasSignedOut()) return failed('The customer has signed out');
  rememberDelivery(address, isCovered);
  const segmentToken = session.came === 'answer' ? session.answer.segmentToken : undefined;
  return { outcome: 'changed', address, segmentToken };
}

function failed(why: string, what?: unknown, outcome: 'refused' | 'failed' = 'failed'): Delivery {
  console.error('La dirección de entrega no cambió:', why, what);
  return { outcome };
}

/** Sends the address to the cart, and gives it back with the id that the cart has for it. */
async function attach(
  located: SelectedAddress,
  { limit, cartLimit }: Limits,
  keep: KeepAddress = async (address) => answered(address),
): Promise<Reply<SelectedAddress>> {
  const kept = await untilLimit(limit, keep(located, limit), tooLate);
  if (kept.came !== 'answer') return kept;
  const address = kept.answer;
  // From here on the cart can take the address at any time, even after the customer has read that the change failed.
  const { forgetShown, doubtCart } = useCartStore.getState();
  const rememberShown = forgetShown();
  const attaching = askAboutCart((id) =>
    ask((signal) => selectedAddresses(id, [address], signal), { twice: true, limit: cartLimit }),
  );
  let cart: Reply<Partial<OrderForm>> = await untilLimit(limit, attaching, tooLate);
  if (cart.came === 'nothing') cart = await readCartSentTo(address);
  if (cart.came === 'nothing') cart = await untilLimit(cartLimit, attaching, tooLate);
  if (cart.came === 'refusal') rememberShown();
  // Other offers can hold there, which part its lines anew.
  else doubtCart();
  return readPart(cart, ({ shippingData }) => ({
    ...address,
    addressId: shippingData?.address?.addressId ?? address.addressId,
  }));
}

/** Reads the cart when no answer came, since it may have taken the address all the same. Nothing if it hasn't. */
async function readCartSentTo(address: SelectedAddress) {
  const { orderFormId } = useCartStore.getState();
  if (!orderFormId) return nothing;
  const reading = ask((signal) => getOrderFormDataFetch(orderFormId, signal));
  const cart = await atMost(longestCheck, reading, tooLate);
  const known = cart.came === 'answer' && cart.answer.shippingData?.address;
  return known && isSamePlace(known, address) ? cart : nothing;
}
