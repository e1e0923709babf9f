import type { Cart } from '../cart/types';
import { emailOf } from '../customers/emailOf';
import { signedIn } from '../customers/signedIn';
import type { Call } from '../http/types';

/**
 * The cart as it is told to whoever asks: who names a customer without being signed in as that customer sees stars in
 * the place of personal data and addresses, their own ones too. The address that the order goes to is masked in another way
 * than all else. What the store keeps doesn't change.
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
    addresses: addresses.map((address, index) => {
      const { addressId, addressType, country } = address;
      const masked = index === 0 ? maskMiddle(address) : mask(address);
      return { ...masked, addressId, addressType, country };
    }),
  };
}

/** Leaves the first character of each word: "C**** 1* # 4****". */
const mask = <Known extends object>(known: Known): Known => hide(known, () => /(?<=\S)\S/g);

/** Leaves the two ends of a street, the last of a postal code and the first of all else: "Rua *** *****nte", "******000". */
const maskMiddle = <Known extends object>(known: Known): Known =>
  hide(known, (field) => {
    if (field === 'street') return /(?<=.{3})\S(?=.{3})/g;
    return field === 'postalCode' ? /\S(?=.{3})/g : /(?<=.{3})\S/g;
  });

const hide = <Known extends object>(known: Known, inField: (name: string) => RegExp): Known =>
  Object.fromEntries(
    Object.entries(known).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.replace(inField(name), '*') : value,
    ]),
  ) as Known;
