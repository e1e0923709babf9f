import { newId } from '../cart/newId';
import type { Address } from '../cart/types';
import { Refusal } from '../http/Refusal';
import type { Customer } from './types';

export function saveAddress(customer: Customer, fields: Partial<Address>): Address {
  const address = { ...fields, addressId: newId() };
  customer.addresses.push(address);
  return address;
}

export function updateAddress(customer: Customer, id: string, fields: Partial<Address>): void {
  const { addressId } = findAddress(customer, id);
  customer.addresses = customer.addresses.map((address) =>
    address.addressId === addressId ? { ...address, ...fields, addressId } : address,
  );
}

export function deleteAddress(customer: Customer, id: string): void {
  const gone = findAddress(customer, id);
  customer.addresses = customer.addresses.filter((address) => address !== gone);
}

/** Apps name an address by its id, or by the label that the customer gave it. */
function findAddress({ addresses }: Customer, id: string): Address {
  const address =
    addresses.find(({ addressId }) => addressId === id) ??
    addresses.find(({ addressName }) => addressName === id);
  if (!address) throw new Refusal(404, `The customer has no address "${id}"`);
  return address;
}
