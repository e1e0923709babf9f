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

/** Takes an address out of the customer's profile. It goes by its `addressName`. */
export const deleteAddressFetch = (id: string, signal?: AbortSignal) =>
  askProfile<{ deleteAddress: { addresses: ProfileAddress[] } | null }>(query, { id }, signal);
