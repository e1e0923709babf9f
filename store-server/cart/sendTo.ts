import { newId } from './newId';
import type { Address, Cart } from './types';

/** Has a cart's order go to this address from now on, which replaces one with the same id. */
export function sendTo(cart: Cart, address: Partial<Address>): Cart {
  const addressId = address.addressId || newId();
  const others = cart.addresses.filter((known) => known.addressId !== addressId);
  return { ...cart, addresses: [{ ...address, addressId }, ...others] };
}
