import { isMasked } from '../customer/isMasked';
import type { Address } from '../machines/geoManager/definition';

/**
 * What can be used of an address that the platform tells: nothing if it masks where that is, and no receiver if it masks
 * them. What customers write beside it themselves may well have stars, such as "Apto 301*".
 */
export function unmasked<Told extends Address>(address?: Told | null): Told | undefined {
  if (!address || [address.street, address.city, address.postalCode].some(isMasked)) {
    return undefined;
  }
  const told = { ...address };
  if (isMasked(told.receiverName)) delete told.receiverName;
  if (isMasked(told.number)) delete told.number;
  return told;
}
