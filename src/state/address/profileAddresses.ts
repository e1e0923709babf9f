import { ask } from '@/framework/requests/ask';
import { answered, readPart, refusal, type Reply } from '@/framework/requests/Reply';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import { isSamePlace } from './isSameAddress';
import { deleteAddressFetch } from './requests/deleteAddressFetch';
import { getProfileAddressesFetch } from './requests/getProfileAddressesFetch';
import { inputFields } from './requests/profileSelection';
import { saveAddressFetch } from './requests/saveAddressFetch';
import { updateAddressFetch } from './requests/updateAddressFetch';
import { noteAddresses } from './savedAddresses';
import type { AddressInput, ProfileAddress, SelectedAddress } from './types';

/** Saves an address in the customer's profile, and answers it with the ids that it has there. */
export type KeepAddress = (
  address: SelectedAddress,
  limit?: AbortSignal,
) => Promise<Reply<SelectedAddress>>;

export async function readProfile(limit?: AbortSignal): Promise<Reply<ProfileAddress[]>> {
  const reply = await ask(getProfileAddressesFetch, { limit });
  return readPart(reply, ({ data }) => data?.profile?.addresses ?? []);
}

/**
 * Gives a function that adds an address. Called again, such as with a corrected address after a failure, it changes the
 * one that it has added.
 */
export function addToProfile(): KeepAddress {
  let id: string | undefined;
  /** The addresses that were there before, by their ids. */
  let others: (string | undefined)[] | undefined;

  async function add(address: SelectedAddress, limit?: AbortSignal): Promise<Reply<string>> {
    const profile = await readProfile(limit);
    if (profile.came !== 'answer') return profile;
    const isIt = (one: ProfileAddress) => hasNameOf(address)(one) && isSamePlace(one, address);
    others ??= profile.answer.filter((one) => !isIt(one)).map((one) => one.id);
    // An earlier attempt has added the address, but its answer was lost. Saving it again would add a second one.
    const known = profile.answer.find((one) => !others!.includes(one.id));
    if (known?.id) return answered(known.id);

    const saved = await ask((signal) => saveAddressFetch(inputOf(address), signal), { limit });
    if (saved.came !== 'answer') return saved;
    const added = saved.answer.data?.saveAddress?.id;
    return added ? answered(added) : refusal('The platform saved no address');
  }

  return async (address, limit) => {
    if (!id) {
      let added = await add(address, limit);
      if (added.came === 'nothing') added = await add(address, limit);
      if (added.came !== 'answer') return added;
      id = added.answer;
    }
    return update(id, address, limit);
  };
}

export const updateInProfile: KeepAddress = (address, limit) =>
  update(address.cacheId ?? '', address, limit);

async function update(
  id: string,
  address: SelectedAddress,
  limit?: AbortSignal,
): Promise<Reply<SelectedAddress>> {
  const hasSignedOut = watchForSignOut();
  const request = (signal: AbortSignal) => updateAddressFetch(id, inputOf(address), signal);
  const reply = await ask(request, { twice: true, limit });
  return readPart(reply, ({ data }) => {
    const addresses = data?.updateAddress?.addresses ?? [];
    const updated =
      addresses.find((one) => one.cacheId === id || one.id === id) ??
      addresses.find(hasNameOf(address));
    if (updated) {
      if (!hasSignedOut()) noteAddresses(addresses);
      const { id, cacheId, userId, addressName } = updated;
      return { ...address, id, cacheId, userId, name: addressName };
    }
    console.warn('⚠️ No se encontró la dirección actualizada en la respuesta.');
    return address;
  });
}

/** Deletes an address. False when it is still there, or when that can't be found out. */
export async function deleteFromProfile(address: ProfileAddress): Promise<boolean> {
  const isIt = (one: ProfileAddress) => (one.id || one.addressId) === address.id;
  const before = await readProfile();
  if (before.came !== 'answer') return false;
  // The platform deletes by name. If several addresses have this name it would take the first, so the id is sent.
  const isOnly = before.answer.filter(hasNameOf(address)).length === 1;
  const key = (isOnly && address.addressName) || address.id || '';
  const deletion = await ask((signal) => deleteAddressFetch(key, signal));
  if (deletion.came === 'answer' && deletion.answer.data?.deleteAddress) return true;
  // The platform may have deleted the address although its answer was lost.
  const after = await readProfile();
  return after.came === 'answer' && !after.answer.some(isIt);
}

const hasNameOf = (address: ProfileAddress) => (one: ProfileAddress) =>
  one.addressName === address.addressName;

const inputOf = (address: SelectedAddress): AddressInput => ({
  ...Object.fromEntries(inputFields.map((field) => [field, address[field]])),
  name: address.addressName,
});
