import type { Store } from '../openStore';
import type { Customer } from './types';

/** Forgets a customer for good. What they have bought stays in the chain's books. */
export function closeAccount(store: Store, { id, email }: Customer): void {
  store.customers.delete(email);
  store.documents = store.documents.filter(({ owner }) => owner !== id);
  for (const [token, owner] of store.signIns) {
    if (owner === email) store.signIns.delete(token);
  }
}
