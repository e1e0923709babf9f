import { nothing, type Reply } from '@/framework/requests/Reply';

import { useCartStore } from './useCartStore';

/**
 * Asks something about the customer's cart. When the platform turns out to have lost the cart, it is asked
 * about the next one.
 */
export async function askAboutCart<Answer>(
  request: (orderFormId: string) => Promise<Reply<Answer>>,
): Promise<Reply<Answer>> {
  async function askOnce() {
    const orderFormId = await useCartStore.getState().ensureCart();
    return orderFormId ? request(orderFormId) : nothing;
  }
  const reply = await askOnce();
  // Only a platform that answers has lost a cart: nobody waits for another request to a silent one.
  if (reply.came !== 'refusal') return reply;
  // Forgets a lost cart.
  await useCartStore.getState().syncingOrderForm();
  return useCartStore.getState().orderFormId ? reply : askOnce();
}
