import { watchForDelivery } from '@/state/address/rememberDelivery';
import { useCartStore } from '@/state/cart/useCartStore';

const cart = useCartStore.getState;

/** The goods of the customer's cart, and how many of each. */
const goods = () =>
  JSON.stringify([cart().orderFormId, cart().items.map(({ id, quantity }) => [id, quantity])]);

/**
 * Gives a function that tells later whether the customer has changed what they buy with that cart since this call, or
 * where it goes. Of a cart that may be paid meanwhile its page knows best.
 */
export function watchOrder(orderFormId: string): () => boolean {
  const before = goods();
  const hasMoved = watchForDelivery();
  const mayBePaid = () => cart().perhapsPaid.some((one) => one.orderFormId === orderFormId);
  return () => !mayBePaid() && (hasMoved() || goods() !== before);
}
