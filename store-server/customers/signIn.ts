import { randomInt } from 'node:crypto';

import { newId } from '../cart/newId';
import type { Store } from '../openStore';
import { openAccount } from './openAccount';
import type { Customer } from './types';

/** Wrong tries in a row that block an e-mail address. */
const triesToBlock = 5;
/** After this long without a wrong try, those before count no more, and the address is free again. */
const pause = 60_000;
/** For so long a code holds. */
const lifetime = 10 * 60_000;

interface Outcome {
  authStatus: 'Success' | 'WrongCredentials' | 'BlockedUser';
  lastAttemptAvailable: boolean;
  /** The sign-in, which there is only with "Success". */
  signIn?: { token: string; customer: Customer };
}

export function sendCode(store: Store, transaction: string, email: string): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const { started } = store.transactions.get(transaction) ?? {};
  store.transactions.set(transaction, { started, email, code, sent: Date.now() });
  const mail = { to: email, code };
  store.mails.push(mail);
  store.onMail?.(mail);
}

/** Whether this code went to this address in this transaction. */
export function isCode({ transactions }: Store, transaction: string, email: string, code: string) {
  const { sent = 0, ...known } = transactions.get(transaction) ?? {};
  return known.email === email && known.code === code && Date.now() - sent < lifetime;
}

function countWrongTries({ wrongTries }: Store, email: string): number {
  const { count, last } = wrongTries.get(email) ?? { count: 0, last: 0 };
  return Date.now() - last < pause ? count : 0;
}

/** Whether nobody can sign in with an address for now, not even with the right code or password. */
export const isBlocked = (store: Store, email: string): boolean =>
  countWrongTries(store, email) >= triesToBlock;

/** Signs somebody in who proved to own the address; whoever has no account yet gets one. */
export function trySignIn(
  store: Store,
  transaction: string,
  email: string,
  isProven: () => boolean,
): Outcome {
  const count = countWrongTries(store, email);
  if (isBlocked(store, email)) return { authStatus: 'BlockedUser', lastAttemptAvailable: false };

  if (!store.transactions.has(transaction) || !isProven()) {
    const tries = count + 1;
    store.wrongTries.set(email, { count: tries, last: Date.now() });
    return {
      authStatus: tries === triesToBlock ? 'BlockedUser' : 'WrongCredentials',
      lastAttemptAvailable: tries === triesToBlock - 1,
    };
  }

  store.wrongTries.delete(email);
  store.transactions.delete(transaction);
  const customer = store.customers.get(email) ?? openAccount(store, email);
  delete customer.claim;
  const token = newId();
  store.signIns.set(token, email);
  return { authStatus: 'Success', lastAttemptAvailable: false, signIn: { token, customer } };
}
