import { useCartStore } from '@/state/cart/useCartStore';

const cart = useCartStore.getState;

/** How many of what the customer has in their cart, and whether that goes where its page says. */
function content(): string {
  const { orderFormId, items, shownCart } = cart();
  const goods = items.map(({ id, quantity }) => [id, quantity]);
  return JSON.stringify([orderFormId, goods, shownCart]);
}

/**
 * Gives a function that tells later whether the customer has changed what they buy with that cart since this call, or
 * where it goes. Of a cart that may be paid meanwhile its page knows best.
 */
export function watchOrder(orderFormId: string): () => boolean {
  const before = content();
  const mayBePaid = () => cart().perhapsPaid.some((one) => one.orderFormId === orderFormId);
  return () => !mayBePaid() && content() !== before;
}
