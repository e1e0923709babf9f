/** By the group of the orders that were placed with them. */
const paidCarts = new Map<string, string>();

/** For the checkout, which has seen that this cart is paid. */
export const notePaidCart = (orderGroup: string, orderFormId: string): void =>
  void paidCarts.set(orderGroup, orderFormId);

/**
 * The cart with which this run's checkout has placed an order, for who asks first. Anybody can open the confirmation
 * of an order by a link: without a cart here it only shows the order.
 */
export function takePaidCart(orderGroup: string): string | undefined {
  const orderFormId = paidCarts.get(orderGroup);
  paidCarts.delete(orderGroup);
  return orderFormId;
}
