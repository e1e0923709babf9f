import { newId } from '../cart/newId';
import type { Store } from '../openStore';
import type { Customer } from './types';

/** Whether somebody has bought with that address without having signed in. */
export const hasBoughtAsGuest = ({ orders }: Store, email: string): boolean =>
  orders.some((order) => order.email === email && !order.customer);

export function openAccount(store: Store, email: string): Customer {
  const customer: Customer = {
    id: newId(),
    email,
    wasGuest: hasBoughtAsGuest(store, email),
    profile: {},
    addresses: [],
    isMember: false,
    redemptions: [],
    cards: [],
  };
  store.customers.set(email, customer);
  return customer;
}
