import { ask } from '@/framework/requests/ask';
import { atMost, untilLimit } from '@/framework/requests/atMost';
import { beginWithin } from '@/framework/requests/beginWithin';
import { answered, nothing, readPart, type Reply, tooLate } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { askAboutCart } from '../cart/askAboutCart';
import { getOrderFormDataFetch } from '../cart/requests/getOrderFormDataFetch';
import { useCartStore } from '../cart/useCartStore';
import arrayToStringGeo from '../places/arrayToStringGeo';
import { createSessionFetch } from '../session/createSessionFetch';
import { tellAddressLater } from '../session/mendSession';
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
   * Nobody knows the address, or the express store doesn't deliver there, or profile or cart won't have it, or a request
   * has failed.
   */
  | { outcome: 'unknown' | 'uncovered' | 'refused' | 'failed' };

/** How long the customer waits for all of a change, and after that for the cart to say where it goes. */
const longestChange = 11_000;
const longestCheck = 4_000;
/** The main store delivers everywhere. Whether the express store comes there too the home finds out as well. */
const longestCoverage = 2_000;

/**
 * Has the customer's orders delivered to an address from now on: the one way to do so. Of several addresses
 * the last one counts. `keep` puts the address into the customer's profile.
 */
export function makeDeliveryAddress(wanted: SelectedAddress, keep?: KeepAddress) {
  const call = new AbortController();
  const timer = setTimeout(() => call.abort(), longestChange);
  const late: Delivery = { outcome: 'failed' };
  return beginWithin(
    longestChange,
    (begin) => sessionInTurn(async () => (begin() ? change(wanted, call.signal, keep) : late)),
    late,
  )
    .catch((error) => failed('An answer makes no sense', error))
    .finally(() => clearTimeout(timer));
}

/** The platform's cart comes first, and what the device knows last, so that a failure leaves all as it was. */
async function change(
  wanted: SelectedAddress,
  limit: AbortSignal,
  keep?: KeepAddress,
): Promise<Delivery> {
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
  const attached = await attach(located, limit, keep);
  if (attached.came !== 'answer') {
    const outcome = attached.came === 'refusal' ? 'refused' : 'failed';
    return failed('Profile or cart have not taken it', attached, outcome);
  }

  const address = { ...attached.answer, geoCoordinates: arrayToStringGeo(geoCoordinates) };
  const session = await ask(
    (signal) =>
      createSessionFetch({ postalCode, geoCoordinates: address.geoCoordinates, sc }, signal),
    { twice: true, limit },
  );
  if (session.came !== 'answer') tellAddressLater();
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

/** Has the cart delivered there. Answers the address with the id by which the cart knows it. */
async function attach(
  located: SelectedAddress,
  limit: AbortSignal,
  keep: KeepAddress = async (address) => answered(address),
): Promise<Reply<SelectedAddress>> {
  const kept = await untilLimit(limit, keep(located, limit), tooLate);
  if (kept.came !== 'answer') return kept;
  const address = kept.answer;
  // The cart can take it at any time from now on, also after the customer has been told that it failed.
  const { shownCart } = useCartStore.getState();
  useCartStore.setState({ shownCart: undefined });
  const attaching = askAboutCart((id) =>
    ask((signal) => selectedAddresses(id, [address], signal), { twice: true, limit }),
  );
  const attached = await untilLimit(limit, attaching, tooLate);
  if (attached.came === 'refusal') useCartStore.setState({ shownCart });
  const cart = attached.came === 'nothing' ? await readCartSentTo(address) : attached;
  return readPart(cart, ({ shippingData }) => ({
    ...address,
    addressId: shippingData?.address?.addressId ?? address.addressId,
  }));
}

/** The cart may have taken an address although no answer came: what it says of itself is the truth. */
async function readCartSentTo(address: SelectedAddress) {
  const { orderFormId } = useCartStore.getState();
  if (!orderFormId) return nothing;
  const reading = ask((signal) => getOrderFormDataFetch(orderFormId, signal));
  const cart = await atMost(longestCheck, reading, tooLate);
  const known = cart.came === 'answer' && cart.answer.shippingData?.address;
  return known && isSamePlace(known, address) ? cart : nothing;
}
