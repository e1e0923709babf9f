interface PlatformAddress {
  geoCoordinate?: unknown;
  state?: string;
  [field: string]: unknown;
}

/** The customer's addresses under the field names that the address screens read. */
export function NormalizeUserAddress(
  addresses: (PlatformAddress | null)[] | Record<string, PlatformAddress | null>,
) {
  // A mapping hands over the text of its path when the answer had no addresses.
  if (typeof addresses === 'string') throw new TypeError('No addresses');
  return Object.values(addresses)
    .filter((address) => address !== null)
    .map(({ geoCoordinate, ...address }) => ({
      geoCoordinates: geoCoordinate,
      state: address.state,
      department: address.state,
      ...address,
    }));
}
