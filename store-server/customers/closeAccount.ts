import type { Store } from '../openStore';
import type { Customer } from './types';

/** Deletes a customer's account and documents. Their orders stay. */
export function closeAccount(store: Store, { id, email }: Customer): void {
  store.customers.delete(email);
  store.documents = store.documents.filter(({ owner }) => owner !== id);
  for (const [token, owner] of store.signIns) {
    if (owner === email) store.signIns.delete(token);
  }
}
