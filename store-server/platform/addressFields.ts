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

/** What the platform writes of an address wherever one stands, in and out. */
export const addressFields = declare(types);

const { addressName, ...deliveryTypes } = types;
/** What it writes of where an order goes. The name that the customer gives the place is none of that. */
export const deliveryFields = declare(deliveryTypes);

/** What the platform keeps of an address that came without a schema. */
export const knownOf = (address: object): object =>
  Object.fromEntries(Object.entries(address).filter(([name]) => name in types));
