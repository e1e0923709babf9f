import { ask } from '@/framework/requests/ask';
import type { Reply } from '@/framework/requests/Reply';

import { dataCountry } from '../places/dataCountry';
import { normalizeMunicipality } from '../places/normalizeMunicipality';
import { verifyAddress } from './requests/verifyAddress';
import type { GeocodedAddress, ProfileAddress } from './types';

const unknown = { came: 'answer', answer: null } as const;

/**
 * Where an address lies; null when it isn't found. Several municipalities can have the same name: if the answer lies in
 * another department, the address is looked for again with its department.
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

/** Whether a municipality's code lies in this department, by its first two digits. True when either isn't known. */
function isIn(state: string, code: string | undefined): boolean {
  const [known] = Object.values(dataCountry[normalizeMunicipality(state)] ?? {});
  return !known || !code || known.slice(0, 2) === code.slice(0, 2);
}
