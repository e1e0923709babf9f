const types = {
  addressId: 'ID',
  addressName: 'String',
  addressType: 'String',
  receiverName: 'String',
  street: 'String',
  number: 'String',
  complement: 'String',
  neighborhood: 'String',
  reference: 'String',
  postalCode: 'String',
  city: 'String',
  state: 'String',
  country: 'String',
  /** Longitude, latitude. */
  geoCoordinates: '[Float]',
};

const declare = (fields: object) =>
  Object.entries(fields)
    .map(([name, type]) => `${name}: ${type}`)
    .join('\n');

/** The fields of an address in the platform's schema. */
export const addressFields = declare(types);

const { addressName, ...deliveryTypes } = types;
/** The fields of an order's address, which lacks the name that the customer has given the place. */
export const deliveryFields = declare(deliveryTypes);

/** What the platform keeps of an address that came without a schema. */
export const knownOf = (address: object): object =>
  Object.fromEntries(Object.entries(address).filter(([name]) => name in types));
