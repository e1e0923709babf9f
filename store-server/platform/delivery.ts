/*
 * Tells whether a point is served, and puts the addresses sent for a cart into that cart. Both
 * routes turn coordinates into numbers and let `isPoint` judge them, so a malformed pair ends in a
 * 400. The shipping route converts all addresses before it looks up the cart, folds them in from
 * last to first, and keeps the result once, so a refused address leaves nothing half changed.
 */
import { sendTo } from '../cart/sendTo';
import type { Address } from '../cart/types';
import { sellerId } from '../catalog/sellerId';
import { deliversTo } from '../customers/deliversTo';
import { json } from '../http/json';
import { Refusal } from '../http/Refusal';
import { knownOf } from './addressFields';
import type { Area } from './area';
import { findCart, keepCart } from './carts';

/**
 * `Number.isFinite` turns down the NaN that `Number` makes of text that isn't a number.
 */
const isPoint = (numbers: unknown): numbers is [longitude: number, latitude: number] =>
  Array.isArray(numbers) && numbers.length === 2 && numbers.every(Number.isFinite);

/** Apps write the numbers as texts too. */
function placeOf({ geoCoordinates }: Partial<Address>): Partial<Address> {
  // An empty object adds nothing when it is spread, so an address without coordinates stays as it
  // was sent.
  if (!geoCoordinates?.length) return {};
  // `flat` lets a lone text pass as a list of one. "-74.1,4.6" thus becomes [NaN] and is refused,
  // while ["-74.1", "4.6"] becomes [-74.1, 4.6].
  const point = [geoCoordinates].flat().map(Number);
  if (isPoint(point)) return { geoCoordinates: point };
  throw new Refusal(400, 'An address lies at [longitude, latitude]', 'CHK003');
}

/** Where the stores deliver, and where a cart's order goes. */
export const delivery: Area = {
  routes: {
    'GET /api/checkout/pub/regions': ({ url: { searchParams } }) => {
      // Without the parameter this is undefined, which `isPoint` refuses like any other bad value.
      const point = searchParams.get('geoCoordinates')?.split(';').map(Number);
      if (!isPoint(point)) throw new Refusal(400, 'A point is "longitude;latitude"', 'CHK003');
      const isServed = deliversTo(...point, searchParams.get('sc') ?? '1');
      return json([{ id: 'norvanta', sellers: isServed ? [{ id: sellerId }] : [] }]);
    },

    'POST /api/checkout/pub/orderForm/:id/attachments/shippingData': (call) => {
      const addresses: Partial<Address>[] = (call.body?.selectedAddresses ?? []).map(
        (address: Partial<Address>) => ({ ...address, ...placeOf(address) }),
      );
      // The address that is added last comes first, and the order goes there.
      const cart = addresses.reduceRight(
        (sent, address) => sendTo(sent, knownOf(address)),
        findCart(call, call.params.id),
      );
      return json(keepCart(cart, call));
    },
  },
};
