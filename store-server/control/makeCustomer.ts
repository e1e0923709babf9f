import { saveAddress } from '../customers/addresses';
import { changeProfile } from '../customers/changeProfile';
import { emailOf, isEmail } from '../customers/emailOf';
import { openAccount } from '../customers/openAccount';
import { hashPassword } from '../customers/passwords';
import type { Customer } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';

/** A customer as if they had signed up and filled in their profile. */
export function makeCustomer(store: Store, body: Record<string, unknown>): Customer {
  const { email, password, addresses = [], isMember, employeeCode, ...facts } = body;
  const address = emailOf(email);
  if (!isEmail(address) || !Array.isArray(addresses)) {
    throw new Refusal(400, 'A customer is {"email", "password", "firstName" …, "addresses": […]}');
  }
  if (store.customers.has(address)) throw new Refusal(409, `${address} is a customer already`);

  const customer = openAccount(store, address);
  if (password) customer.password = hashPassword(String(password));
  customer.isMember = isMember === true;
  if (employeeCode) customer.employeeCode = String(employeeCode);
  changeProfile(customer, facts);
  for (const fields of addresses) saveAddress(customer, fields);
  return customer;
}
