/** What a profile takes of an address. The platform refuses one with any other field. */
export const inputFields = [
  'addressName',
  'addressType',
  'receiverName',
  'street',
  'number',
  'complement',
  'neighborhood',
  'reference',
  'postalCode',
  'city',
  'state',
  'geoCoordinates',
] as const;

/** What the app reads of an address in a customer's profile. */
export const profileSelection = `addressId cacheId id userId country ${inputFields.join(' ')}`;

export const profileContext = '@context(provider: "vtex.store-graphql")';
