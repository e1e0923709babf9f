import { isAddAddressFormFilled } from '../cart/rules/isAddAddressFormFilled';
import { pointOf } from '../places/pointOf';
import type { ProfileAddress, SelectedAddress } from './types';

/**
 * The cart's address, for a phone that has none; nothing where the cart lacks a part of it. Who has last picked an order
 * up doesn't live there.
 */
export function addressToAdopt(ofCart: ProfileAddress = {}): SelectedAddress | undefined {
  const geoCoordinates = pointOf(ofCart.geoCoordinates).join();
  if (ofCart.addressType === 'pickup') return undefined;
  if (!ofCart.street || !geoCoordinates || !isAddAddressFormFilled(ofCart)) return undefined;
  return { ...ofCart, id: ofCart.addressId, geoCoordinates, country: 'COL', isDisposable: false };
}
