import { expectAnswer, inTime, repeatOnce } from './repeatOnce';
import { getProfileAddressesFetch } from './requests/getProfileAddressesFetch';
import { saveAddressFetch } from './requests/saveAddressFetch';
import { updateAddressFetch } from './requests/updateAddressFetch';
import type { AddressInput, ProfileAddress, SelectedAddress } from './types';

/** How an address gets into the customer's profile. Gives it with the ids that it has there, or rejects. */
export type KeepAddress = (address: SelectedAddress) => Promise<SelectedAddress>;

/** Adds an address. Whoever corrects it after a later step has failed changes the one that was added. */
export function addToProfile(): KeepAddress {
  let id: string | undefined;
  return async (address) => {
    id ??= (await save(address)) ?? (await save(address));
    if (!id) throw new Error('The platform saved no address');
    return update(id, address);
  };
}

export const updateInProfile: KeepAddress = (address) => update(address.cacheId ?? '', address);

/**
 * Gives the address's id; nothing when that fails. The profile has it already when the answer to an earlier
 * attempt got lost, or a later step failed: another one would add it again.
 */
async function save(address: SelectedAddress): Promise<string | undefined> {
  const { data } = expectAnswer(await repeatOnce(getProfileAddressesFetch));
  const known = data?.profile?.addresses?.find(
    (one) => hasNameOf(address)(one) && one.street === address.street && one.city === address.city,
  );
  if (known) return known.id;
  const answer = await inTime((signal) => saveAddressFetch(inputOf(address), signal));
  return answer.data?.saveAddress?.id;
}

async function update(id: string, address: SelectedAddress): Promise<SelectedAddress> {
  const answer = await repeatOnce((signal) => updateAddressFetch(id, inputOf(address), signal));
  const addresses = expectAnswer(answer).data?.updateAddress?.addresses;
  const updated = addresses?.find(hasNameOf(address));
  if (updated) {
    const { id, cacheId, userId, addressName } = updated;
    return { ...address, id, cacheId, userId, name: addressName };
  }
  console.warn('⚠️ No se encontró la dirección actualizada en la respuesta.');
  return address;
}

const hasNameOf = (address: SelectedAddress) => (one: ProfileAddress) =>
  one.addressName === address.addressName;

const inputOf = (address: SelectedAddress): AddressInput => ({
  addressName: address.addressName,
  state: address.state,
  street: address.street,
  postalCode: address.postalCode,
  neighborhood: address.neighborhood,
  city: address.city,
  number: address.number,
  complement: address.complement,
  geoCoordinates: address.geoCoordinates as number[],
  receiverName: address.receiverName,
  addressType: address.addressType,
  reference: address.reference,
  name: address.addressName,
});
