import type { Area } from './area';

const schema = /* GraphQL */ `
  input AddressInput {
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
  }
`;

/** What the store knows of its customers: profiles, addresses and their own documents. */
export const customers: Area = { schema };
