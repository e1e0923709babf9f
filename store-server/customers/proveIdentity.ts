import type { Store } from '../openStore';
import { changeProfile } from './changeProfile';
import { isCode, sendCode } from './signIn';
import type { Customer, Holder } from './types';

/** After so many wrong codes in a row the right one doesn't count any more either. */
const triesToVoid = 5;
/** How many milliseconds pass before the customer can get another code. */
const pause = 60_000;

const codeFor = ({ email }: Customer) => `identity of ${email}`;

export const findHolder = ({ holders }: Store, type: unknown, number: unknown) =>
  holders.find(
    ({ documentType, document }) => documentType === type && document === String(number).trim(),
  );

/** Whether the customer's document is one that the programme knows, and they haven't proved that it is theirs. */
export function mustProveIdentity(store: Store, { profile, claim }: Customer): boolean {
  const { document } = profile;
  return (
    store.holders.some((holder) => holder.document === document) &&
    !(claim?.isProven && claim.holder.document === document)
  );
}

/** Notes whose document the customer says to be theirs. One that they have proved stays so. */
export function claimDocument(store: Store, customer: Customer, holder: Holder): void {
  if (customer.claim?.holder === holder) return;
  customer.claim = { holder, wrongTries: 0 };
  store.transactions.delete(codeFor(customer));
}

/** Sends a code to the holder, unless one is on its way; answers how many seconds remain until the next. */
export function sendIdentityCode(store: Store, customer: Customer, holder: Holder): number {
  const { sent = 0 } = store.transactions.get(codeFor(customer)) ?? {};
  const waits = sent + pause - Date.now();
  if (waits > 0) return Math.ceil(waits / 1000);
  sendCode(store, codeFor(customer), holder.email);
  customer.claim = { holder, wrongTries: 0 };
  return pause / 1000;
}

/** Takes a code. With the right one the customer is the holder, and their profile gets what the programme knows. */
export function proveIdentity(store: Store, customer: Customer, code: string): boolean {
  const { claim } = customer;
  if (!claim || claim.wrongTries >= triesToVoid) return false;
  if (!isCode(store, codeFor(customer), claim.holder.email, code)) {
    claim.wrongTries++;
    return false;
  }
  claim.isProven = true;
  store.transactions.delete(codeFor(customer));

  const { email, isMember, ...facts } = claim.holder;
  // What the customer has written for this document themselves is newer than what the programme knows.
  const own = customer.profile.document === facts.document ? customer.profile : {};
  changeProfile(customer, { ...facts, ...own });
  customer.isMember ||= isMember;
  customer.contactEmail = email;
  return true;
}
