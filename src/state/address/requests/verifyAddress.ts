/*
 * Looks up a city and street through a GraphQL query and returns the address found. Refused
 * requests, errors in the answer and exceptions are all returned as `{ errors }`, so callers check
 * the result instead of catching.
 */
import { postGraphql } from '@/framework/requests/postGraphql';
import { RefusedError } from '@/framework/requests/Reply';

import type { Failure, GeocodedAddress } from '../types';

const query = `query Address($city: String!, $street: String!) {
  address(city: $city, street: $street) @context(provider: "norvanta.norvanta-graphql") {
    status geoCoordinates neighborhood postalCode codeDane state excludeZone dirtrad
  }
}`;

/** Where a street address lies; nothing when nobody knows it. */
export async function verifyAddress(
  city: string,
  street: string,
  signal?: AbortSignal,
): Promise<GeocodedAddress | null | undefined | Failure> {
  try {
    const answer = await postGraphql(query, { city, street }, '', signal);
    if (!answer.ok) {
      throw new RefusedError(`Error en GraphQL fetch: ${answer.statusText}`, answer.status);
    }
    const { data, errors } = await answer.json();
    // GraphQL can report errors in a response whose HTTP status is fine, so `ok` alone doesn't
    // prove success.
    if (!errors) return data?.address;
    console.error('GraphQL errors:', errors);
    return { errors };
  } catch (errors) {
    return { errors };
  }
}
