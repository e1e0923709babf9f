import type { AddressInput, ProfileAddress } from '../types';
import { askProfile } from './askProfile';
import { profileContext, profileSelection } from './profileSelection';

const query = `mutation updateAddress($id: String, $fields: AddressInput) {
  updateAddress(id: $id, fields: $fields) ${profileContext} {
    addresses { ${profileSelection} }
  }
}`;

/** Changes the address with this `cacheId` in the customer's profile. Answers all addresses there. */
export const updateAddressFetch = (id: string, fields: AddressInput, signal?: AbortSignal) =>
  askProfile<{ updateAddress: { addresses: ProfileAddress[] } | null }>(
    query,
    { id, fields },
    signal,
  );
