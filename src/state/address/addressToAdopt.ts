import { isAddAddressFormFilled } from '../cart/rules/isAddAddressFormFilled';
import { pointOf } from '../places/pointOf';
import type { ProfileAddress, SelectedAddress } from './types';
import { unmasked } from './unmasked';

/**
 * The cart's address, for a phone that knows none; nothing when a part of it is missing or masked, or when it is a
 * pickup point.
 */
export function addressToAdopt(told?: ProfileAddress): SelectedAddress | undefined {
  const ofCart = unmasked(told) ?? {};
  const geoCoordinates = pointOf(ofCart.geoCoordinates).join();
  if (ofCart.addressType === 'pickup') return undefined;
  if (!ofCart.street || !geoCoordinates || !isAddAddressFormFilled(ofCart)) return undefined;
  return { ...ofCart, id: ofCart.addressId, geoCoordinates, country: 'COL', isDisposable: false };
}
