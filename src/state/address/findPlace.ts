import { ask } from '@/framework/requests/ask';
import type { Reply } from '@/framework/requests/Reply';

import { dataCountry } from '../places/dataCountry';
import { normalizeMunicipality } from '../places/normalizeMunicipality';
import { pointOf } from '../places/pointOf';
import { verifyAddress } from './requests/verifyAddress';
import type { GeocodedAddress, ProfileAddress } from './types';
import { wholeStreet } from './wholeStreet';

/**
 * Where an address lies; null when nobody knows. Several municipalities can have the same name: if the answer lies in
 * another department, the address is looked for again with its department.
 */
export async function findPlace(
  address: ProfileAddress,
  limit?: AbortSignal,
): Promise<Reply<GeocodedAddress | null>> {
  const { city = '', state = '' } = address;
  const street = wholeStreet(address) ?? '';
  for (const place of [city, `${city}, ${state}`]) {
    const request = (signal: AbortSignal) => verifyAddress(place, street, signal);
    const found = await ask(request, { orNull: true, limit });
    // Without a status it is the service's list of errors, by which it may also say that it knows no such address.
    if (found.came === 'refusal' && found.status === undefined) break;
    if (found.came !== 'answer') return found;
    const { answer } = found;
    if (!answer?.geoCoordinates?.length) break;
    if (isIn(state, answer.codeDane)) return { came: 'answer', answer };
  }
  return { came: 'answer', answer: savedPlace(address) };
}

/** Where a saved address lies by its own account: in the country many have no number, and aren't found. */
function savedPlace(address: ProfileAddress): GeocodedAddress | null {
  const { postalCode, neighborhood, reference } = address;
  const [longitude, latitude] = pointOf(address.geoCoordinates);
  if (!longitude || !latitude || !postalCode) return null;
  const geoCoordinates: GeocodedAddress['geoCoordinates'] = [longitude, latitude];
  return { geoCoordinates, codeDane: postalCode, neighborhood, dirtrad: reference };
}

/**
 * Whether a municipality's code lies in this department, by its first two digits. True when either isn't known. Bogotá
 * has a department of its own, but many write it as in Cundinamarca.
 */
function isIn(state: string, code: string | undefined): boolean {
  const [known] = Object.values(dataCountry[normalizeMunicipality(state)] ?? {});
  if (!known || !code) return true;
  const [department, other] = [known.slice(0, 2), code.slice(0, 2)];
  return department === other || (department === '25' && other === '11');
}
