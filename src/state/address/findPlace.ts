import { dataCountry } from '../places/dataCountry';
import { normalizeMunicipality } from '../places/normalizeMunicipality';
import { expectAnswer, repeatOnce } from './repeatOnce';
import { verifyAddress } from './requests/verifyAddress';
import type { GeocodedAddress, ProfileAddress } from './types';

/**
 * Where an address lies; nothing when nobody knows it. Many municipalities share their names, and one in
 * another department is no answer: then the department is named too.
 */
export async function findPlace({
  city = '',
  state = '',
  street = '',
}: ProfileAddress): Promise<GeocodedAddress | undefined> {
  for (const place of [city, `${city}, ${state}`]) {
    const found = expectAnswer(await repeatOnce((signal) => verifyAddress(place, street, signal)));
    if (!found?.geoCoordinates?.length) return undefined;
    if (isIn(state, found.codeDane)) return found;
  }
  return undefined;
}

/** A code begins with that of its department. */
function isIn(state: string, code: string | undefined): boolean {
  const [known] = Object.values(dataCountry[normalizeMunicipality(state)] ?? {});
  return !known || !code || known.slice(0, 2) === code.slice(0, 2);
}
