import type { KnownCart } from './CartStoreState';

/** The platform forgets a cart three months after it was opened, and may give its id to somebody else's. */
export const isTooOld = ({ openedAt = Infinity }: Pick<KnownCart, 'openedAt'>): boolean =>
  Date.now() - openedAt > 85 * 24 * 60 * 60_000;
