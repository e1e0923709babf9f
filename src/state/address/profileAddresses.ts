import { expectAnswer, repeatOnce } from './repeatOnce';
import { getProfileAddressesFetch } from './requests/getProfileAddressesFetch';
import { saveAddressFetch } from './requests/saveAddressFetch';
import { updateAddressFetch } from './requests/updateAddressFetch';
import type { AddressInput, ProfileAddress, SelectedAddress } from './types';

/** How an address gets into the customer's profile. Gives it with the ids that it has there, or rejects. */
export type KeepAddress = (address: SelectedAddress) => Promise<SelectedAddress>;

export const saveInProfile: KeepAddress = async (address) => {
  const input = inputOf(address);
  const answer = await saveAddressFetch(input);
  // One whose answer got lost is there all the same, and a second attempt would add another.
  const saved = answer.data?.saveAddress ?? (await findInProfile(address));
  const id = saved?.id ?? expectAnswer(await saveAddressFetch(input)).data?.saveAddress?.id;
  if (!id) throw new Error('The platform saved no address');
  return update(id, address);
};

export const updateInProfile: KeepAddress = (address) => update(address.cacheId ?? '', address);

async function update(id: string, address: SelectedAddress): Promise<SelectedAddress> {
  const answer = await repeatOnce(() => updateAddressFetch(id, inputOf(address)));
  const addresses = expectAnswer(answer).data?.updateAddress?.addresses;
  const updated = addresses?.find(hasNameOf(address));
  if (updated) {
    const { id, cacheId, userId, addressName } = updated;
    return { ...address, id, cacheId, userId, name: addressName };
  }
  console.warn('⚠️ No se encontró la dirección actualizada en la respuesta.');
  return address;
}

async function findInProfile(address: SelectedAddress): Promise<ProfileAddress | undefined> {
  const { data } = await repeatOnce(() => getProfileAddressesFetch());
  return data?.profile?.addresses?.find(hasNameOf(address));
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
