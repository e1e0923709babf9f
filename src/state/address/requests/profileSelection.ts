/** What the app reads of an address in a customer's profile. */
export const profileSelection = `addressId cacheId id userId receiverName complement neighborhood country
    state number street geoCoordinates postalCode city reference addressName addressType`;

export const profileContext = '@context(provider: "vtex.store-graphql")';
