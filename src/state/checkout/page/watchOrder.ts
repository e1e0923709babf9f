import { useCartStore } from '@/state/cart/useCartStore';

const cart = useCartStore.getState;

/**
 * What the checkout's page depends on, as a text: the products and their quantities, and whether its address still
 * holds.
 */
function content(): string {
  const { orderFormId, items, shownCart } = cart();
  const goods = items.map(({ id, quantity }) => [id, quantity]);
  return JSON.stringify([orderFormId, goods, shownCart]);
}

/**
 * Gives a function that tells later whether the customer has changed what they buy with that cart since this call, or
 * where it goes. A cart that may be paid meanwhile counts as unchanged.
 */
export function watchOrder(orderFormId: string): () => boolean {
  const before = content();
  const mayBePaid = () => cart().perhapsPaid.some((one) => one.orderFormId === orderFormId);
  return () => !mayBePaid() && content() !== before;
}
