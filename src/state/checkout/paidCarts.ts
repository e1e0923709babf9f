import { onSignOut } from '../session/onSignOut';

/** The carts that are paid, by the group of their orders. Undefined once the app has left the cart. */
const paidCarts = new Map<string, string | undefined>();
onSignOut(() => paidCarts.clear());

/** Notes that this cart is paid, as the checkout has seen. */
export const notePaidCart = (orderGroup: string, orderFormId: string): void =>
  void paidCarts.set(orderGroup, orderFormId);

/**
 * Whether the customer has placed that order in this run's checkout: then it exists, even if a service can't tell of it
 * yet.
 */
export const hasPaidHere = (orderGroup: string): boolean => paidCarts.has(orderGroup);

/**
 * The cart with which this run's checkout has placed an order. Only the first call gets it. Anybody can open the
 * confirmation of an order by a link: without a cart here it only shows the order.
 */
export function takePaidCart(orderGroup: string): string | undefined {
  const orderFormId = paidCarts.get(orderGroup);
  if (orderFormId) paidCarts.set(orderGroup, undefined);
  return orderFormId;
}
