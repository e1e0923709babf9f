/** What the platform writes of an address wherever one stands, in and out. */
export const addressFields = /* GraphQL */ `
  addressId: ID
  addressName: String
  addressType: String
  receiverName: String
  street: String
  number: String
  complement: String
  neighborhood: String
  reference: String
  postalCode: String
  city: String
  state: String
  country: String
  "Longitude, latitude."
  geoCoordinates: [Float]
`;
