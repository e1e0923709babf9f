/*
 * Asks for the addresses in the signed-in customer's profile, by way of `askProfile`, which turns
 * an exception into `{ errors }` instead of rejecting.
 */
import type { ProfileAddress } from '../types';
import { askProfile } from './askProfile';
import { profileContext, profileSelection } from './profileSelection';

const query = `query GetProfileAddresses {
  profile ${profileContext} {
    addresses { ${profileSelection} }
  }
}`;

/** The signed-in customer's addresses; a guest gets a refusal. */
export const getProfileAddressesFetch = (signal?: AbortSignal) =>
  askProfile<{ profile: { addresses: ProfileAddress[] | null } | null }>(query, {}, signal);
