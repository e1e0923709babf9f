import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { useCartStore } from '@/state/cart/useCartStore';

import { askCart } from './askCart';
import { isSignedIn } from './isSignedIn';
import { openGuestCart } from './openGuestCart';
import { expectAnswer, repeatOnce } from './repeatOnce';
import { getProfileAddressesFetch } from './requests/getProfileAddressesFetch';
import type { ProfileAddress } from './types';

/** The customer's addresses. Who has none in a profile, such as a guest, has those of the cart. */
export async function readAddresses(machines: StateMachineAccess): Promise<ProfileAddress[]> {
  if (!isSignedIn(machines)) {
    await openGuestCart(machines);
    return addressesOfCart(machines);
  }

  const answer = await repeatOnce(getProfileAddressesFetch);
  const saved = answer.data?.profile?.addresses ?? [];
  if (saved.length > 0) return saved.map(withIds);
  const ofCart = useCartStore.getState().orderFormId ? await addressesOfCart(machines) : [];
  // Nobody knows whether a profile that couldn't be read is empty.
  if (ofCart.length === 0) expectAnswer(answer);
  return ofCart;
}

async function addressesOfCart(machines: StateMachineAccess): Promise<ProfileAddress[]> {
  const { shippingData } = await askCart(machines, getOrderFormDataFetch);
  return ((shippingData?.availableAddresses ?? []) as ProfileAddress[]).map(withIds);
}

const withIds = (address: ProfileAddress): ProfileAddress => ({
  ...address,
  id: address.id || address.addressId,
  addressId: address.addressId || address.id,
  addressName: address.addressName || address.addressId || address.id,
});
