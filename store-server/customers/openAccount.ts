import { newId } from '../cart/newId';
import type { Store } from '../openStore';
import type { Customer } from './types';

export function openAccount({ customers }: Store, email: string): Customer {
  const customer: Customer = {
    id: newId(),
    email,
    profile: {},
    addresses: [],
    isMember: false,
    redemptions: [],
    cards: [],
  };
  customers.set(email, customer);
  return customer;
}
