import { isAddAddressFormFilled } from '../cart/rules/isAddAddressFormFilled';
import { pointOf } from '../places/pointOf';
import type { ProfileAddress, SelectedAddress } from './types';

/** What a phone without an address takes over from its cart; nothing where that doesn't say all that it takes. */
export function addressToAdopt(ofCart: ProfileAddress = {}): SelectedAddress | undefined {
  const geoCoordinates = pointOf(ofCart.geoCoordinates).join();
  if (!ofCart.street || !geoCoordinates || !isAddAddressFormFilled(ofCart)) return undefined;
  return { ...ofCart, id: ofCart.addressId, geoCoordinates, country: 'COL', isDisposable: false };
}
