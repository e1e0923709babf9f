import type { KnownCart } from './CartStoreState';

type Dated = Pick<KnownCart, 'openedAt'>;

const isOlderThan =
  (days: number) =>
  ({ openedAt = Infinity }: Dated): boolean =>
    Date.now() - openedAt > days * 24 * 60 * 60_000;

/** The platform forgets a cart three months after it was opened, and may give its id to somebody else's. */
export const isTooOld = isOlderThan(85);

/** One that is still there by then isn't paid, so its lines can move to a new one without any question. */
export const isDueToMove = isOlderThan(60);

/**
 * A cart of which earlier versions haven't noted when it was opened counts from now on. One from a time to come keeps its
 * date: a phone whose battery was empty can begin years ago, and all carts would be too old once it knows the time.
 */
export const dated = <Cart extends Dated>(cart: Cart): Cart => ({
  ...cart,
  openedAt: cart.openedAt ?? Date.now(),
});
