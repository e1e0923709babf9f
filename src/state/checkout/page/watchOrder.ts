import { watchForDelivery } from '@/state/address/rememberDelivery';
import { useCartStore } from '@/state/cart/useCartStore';

const cart = useCartStore.getState;

/** How many of what the customer has in their cart, and where that may go unheard. */
function content(): string {
  const { orderFormId, items, strayAddresses } = cart();
  const goods = items.map(({ id, quantity }) => [id, quantity]);
  return JSON.stringify([orderFormId, goods, strayAddresses]);
}

/**
 * Gives a function that tells later whether the customer has changed what they buy with that cart since this call, or
 * where it goes. Of a cart that may be paid meanwhile its page knows best.
 */
export function watchOrder(orderFormId: string): () => boolean {
  const before = content();
  const hasMoved = watchForDelivery();
  const mayBePaid = () => cart().perhapsPaid.some((one) => one.orderFormId === orderFormId);
  return () => !mayBePaid() && (hasMoved() || content() !== before);
}
