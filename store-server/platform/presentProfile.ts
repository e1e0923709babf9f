import type { Address } from '../cart/types';
import type { Customer } from '../customers/types';

export const presentAddress = (address: Address, { id }: Customer) => ({
  ...address,
  id: address.addressId,
  cacheId: address.addressId,
  userId: id,
  name: address.addressName,
});

/** A customer as the platform answers them, with the further fields that are asked for by name. */
export const presentProfile = (customer: Customer, customFields: string[] = []) => ({
  ...customer.profile,
  id: customer.wasGuest ? null : customer.id,
  email: customer.email,
  addresses: customer.addresses.map((address) => presentAddress(address, customer)),
  customFields: customFields.map((key) => ({ key, value: customer.profile[key] })),
});
