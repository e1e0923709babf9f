import type { ProfileAddress } from '../types';
import { askProfile } from './askProfile';
import { profileContext, profileSelection } from './profileSelection';

const query = `mutation deleteAddress($id: String!) {
  deleteAddress(id: $id) ${profileContext} {
    email
    firstName
    addresses { ${profileSelection} }
  }
}`;

/** Deletes an address of the customer's profile. The platform takes its `addressName` as `id`. */
export const deleteAddressFetch = (id: string, signal?: AbortSignal) =>
  askProfile<{ deleteAddress: { addresses: ProfileAddress[] } | null }>(query, { id }, signal);
