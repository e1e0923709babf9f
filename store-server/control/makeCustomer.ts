/*
 * Turns one loosely typed record into a customer in the store, with profile, addresses, favourites
 * and past orders. makeCustomer checks the record, opens the account and then fills it step by
 * step, while the helpers shape addresses and lists for the functions that save them. Addresses go
 * in before the history, which has its orders delivered to the first of them.
 */
import type { Address } from '../cart/types';
import { saveAddress } from '../customers/addresses';
import { changeProfile } from '../customers/changeProfile';
import { createDocument } from '../customers/documents';
import { emailOf, isEmail } from '../customers/emailOf';
import { openAccount } from '../customers/openAccount';
import { locate } from '../customers/locate';
import { hashPassword } from '../customers/passwords';
import type { Customer } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';
import { makeHistory } from './makeHistory';

/** A customer as if they had signed up and filled in their profile. */
export function makeCustomer(store: Store, body: Record<string, unknown>): Customer {
  // What isn't picked out here ends up in facts and goes to changeProfile, so a new option has to
  // be named in this list.
  const {
    email,
    password,
    addresses = [],
    lists = {},
    orders = 0,
    isMember,
    employeeCode,
    ...facts
  } = body;
  const address = emailOf(email);
  if (
    !isEmail(address) ||
    !Array.isArray(addresses) ||
    !areLists(lists) ||
    !Number.isInteger(orders)
  ) {
    throw new Refusal(
      400,
      'A customer is {"email", "password", "firstName" …, "addresses": […], "lists": {"name": ["sku" …]}, "orders": n}',
    );
  }
  // Like the checks above, this stands before openAccount, so a record refused by them leaves no
  // half-made customer behind.
  if (store.customers.has(address)) throw new Refusal(409, `${address} is a customer already`);

  const customer = openAccount(store, address);
  if (password) customer.password = hashPassword(String(password));
  if (isMember === true) {
    customer.isMember = true;
    // The loyalty programme has another address of theirs, from before they had an account.
    customer.contactEmail = `puntos.${address}`;
  }
  if (employeeCode) customer.employeeCode = String(employeeCode);
  changeProfile(customer, facts);
  for (const fields of addresses) saveAddress(customer, asAppsSave(fields));
  for (const [name, skuIds] of Object.entries(lists)) makeList(store, customer, name, skuIds);
  // isMember must be settled by now: only members with more than 14 orders get redemptions.
  makeHistory(store, customer, orders as number);
  return customer;
}

const areLists = (lists: unknown): lists is Record<string, string[]> =>
  typeof lists === 'object' && !!lists && Object.values(lists).every(Array.isArray);

/** Adds what apps look up before they save an address. */
function asAppsSave(fields: Partial<Address>): Partial<Address> {
  const place = locate(fields.city ?? '', fields.street ?? '');
  if (!place) return fields;
  const { postalCode, geoCoordinates } = place;
  // The given fields come last and win: an address with its own postalCode keeps it, and the one
  // that was looked up only fills a gap.
  return { addressType: 'residential', country: 'COL', postalCode, geoCoordinates, ...fields };
}

/** A list of favourites as the app writes it, from long ago: the search knows it already. */
function makeList(store: Store, customer: Customer, name: string, skuIds: string[]): void {
  const list = { isPublic: 'true', name, owner: customer.email, createdAt: '05/03/2024' };
  // The list has to exist first, as its id goes into each of its items.
  const listId = createDocument(store, customer, 'WL', list, 0);
  for (const skuId of skuIds) {
    const item = { active: 'true', listId, skuId: String(skuId), quantity: 1 };
    createDocument(store, customer, 'WI', item, 0);
  }
}
