import type { Cart } from '../cart/types';
import { emailOf } from '../customers/emailOf';
import { signedIn } from '../customers/signedIn';
import type { Call } from '../http/types';

/**
 * The cart as it is told to whoever asks: who names a customer without being signed in as that customer sees stars in
 * the place of personal data and addresses, their own ones too. What the store keeps doesn't change.
 */
export function maskFor(call: Call, cart: Cart): Cart {
  const { buyer, addresses } = cart;
  const email = emailOf(buyer?.email ?? '');
  const { firstName, lastName, document } = call.store.customers.get(email)?.profile ?? {};
  const isComplete = !!(firstName && lastName && document);
  if (!isComplete || signedIn(call)?.email === email) return cart;
  return {
    ...cart,
    buyer: { ...mask(buyer!), email: buyer!.email },
    addresses: addresses.map((address) => {
      const { addressId, addressType, country } = address;
      return { ...mask(address), addressId, addressType, country };
    }),
  };
}

/** Leaves the first character of each word: "C**** 1* # 4****". */
const mask = <Known extends object>(known: Known): Known =>
  Object.fromEntries(
    Object.entries(known).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.replace(/(?<=\S)\S/g, '*') : value,
    ]),
  ) as Known;
