import { chosenAddress } from '../address/chosenAddress';
import { activeSalesChannel } from '../store/activeSalesChannel';
import type { SessionFields } from './createSessionFetch';

/** Where the customer shops now, as the platform's session takes it: the store, and the address to deliver to. */
export function shoppingPlace(sc = activeSalesChannel()): SessionFields {
  const { postalCode, geoCoordinates } = chosenAddress() ?? {};
  return { postalCode, geoCoordinates: geoCoordinates?.toString(), sc };
}
