import type { KnownCart } from './CartStoreState';

export const notInCheckout = {
  checkoutCart: undefined,
  checkoutSince: undefined,
  bankCart: undefined,
};

/** All that belongs to one cart of the platform alone. */
export const emptyCart = {
  ...notInCheckout,
  shownCart: undefined,
  openedAt: undefined,
  items: [],
  queuedItems: [],
  unavailableChangedItems: [],
  isEmptying: false,
  note: undefined,
  isNoteWaiting: false,
  hasReadFailed: false,
} satisfies Omit<KnownCart, 'perhapsPaid'>;
