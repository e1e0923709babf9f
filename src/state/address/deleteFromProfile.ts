import { inTime, repeatOnce } from './repeatOnce';
import { deleteAddressFetch } from './requests/deleteAddressFetch';
import { getProfileAddressesFetch } from './requests/getProfileAddressesFetch';

/**
 * Deletes the address of that name; one without a name goes by its id. False when it is still there, or
 * nobody knows.
 */
export async function deleteFromProfile(name: string): Promise<boolean> {
  const answer = await inTime((signal) => deleteAddressFetch(name, signal));
  if (!answer.errors && answer.data?.deleteAddress) return true;
  // When only the answer got lost, the address is gone.
  const { data } = await repeatOnce(getProfileAddressesFetch);
  const left = data?.profile?.addresses;
  return !!left && !left.some((one) => [one.addressName, one.addressId, one.id].includes(name));
}
