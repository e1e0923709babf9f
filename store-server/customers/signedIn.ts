import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';
import type { Customer } from './types';

/**
 * The cookie that the platform's own sign-ins name, by the account's id. Who sends it alone isn't signed in: nobody
 * publishes which services take it.
 */
export const accountCookie = 'VtexIdclientAutCookie_a8b27fb4-31c6-4f0e-9d52-6e07c4b9f183';

/** Where apps and pages keep the token of a sign-in. */
const signInCookies = ['VtexIdclientAutCookie_norvanta', 'VtexIdclientAutCookie'];

/** The customer whom a request speaks for, if any. */
export function signedIn({ store, cookies }: Call): Customer | undefined {
  const emails = signInCookies.map((name) => store.signIns.get(cookies[name] ?? ''));
  return store.customers.get(emails.find(Boolean) ?? '');
}

export function mustBeSignedIn(call: Call): Customer {
  const customer = signedIn(call);
  if (!customer) throw new Refusal(401, 'Only for a customer who has signed in');
  return customer;
}

/** The customer who asks for what the loyalty programme has for its members alone; refuses anybody else. */
export function mustBeMember(call: Call): Customer {
  const customer = mustBeSignedIn(call);
  if (!customer.isMember) throw new Refusal(403, 'El documento no pertenece al programa');
  return customer;
}
