import { ask } from '@/framework/requests/ask';
import type { Reply } from '@/framework/requests/Reply';

import { dataCountry } from '../places/dataCountry';
import { normalizeMunicipality } from '../places/normalizeMunicipality';
import { verifyAddress } from './requests/verifyAddress';
import type { GeocodedAddress, ProfileAddress } from './types';

const unknown = { came: 'answer', answer: null } as const;

/**
 * Where an address lies; null when nobody knows it. Many municipalities share their names, and one in another
 * department is no answer: then the department is named too.
 */
export async function findPlace(
  { city = '', state = '', street = '' }: ProfileAddress,
  limit?: AbortSignal,
): Promise<Reply<GeocodedAddress | null>> {
  for (const place of [city, `${city}, ${state}`]) {
    const request = (signal: AbortSignal) => verifyAddress(place, street, signal);
    const found = await ask(request, { orNull: true, limit });
    if (found.came !== 'answer') return found;
    const { answer } = found;
    if (!answer?.geoCoordinates?.length) return unknown;
    if (isIn(state, answer.codeDane)) return { came: 'answer', answer };
  }
  return unknown;
}

/** A code begins with that of its department. */
function isIn(state: string, code: string | undefined): boolean {
  const [known] = Object.values(dataCountry[normalizeMunicipality(state)] ?? {});
  return !known || !code || known.slice(0, 2) === code.slice(0, 2);
}
