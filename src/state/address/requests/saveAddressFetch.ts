import type { AddressInput, ProfileAddress } from '../types';
import { askProfile } from './askProfile';
import { profileContext, profileSelection } from './profileSelection';

const query = `mutation saveAddress($address: AddressInput!) {
  saveAddress(address: $address) ${profileContext} {
    ${profileSelection} name
  }
}`;

/** Adds an address to the customer's profile. Sent twice, it adds two. */
export const saveAddressFetch = (address: AddressInput, signal?: AbortSignal) =>
  askProfile<{ saveAddress: ProfileAddress | null }>(query, { address }, signal);
