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
  // A cart can only be lost when the platform has refused. When it was silent, no second request is waited for.
  if (reply.came !== 'refusal') return reply;
  // This read forgets the cart if the platform has lost it.
  await useCartStore.getState().syncingOrderForm();
  return useCartStore.getState().orderFormId ? reply : askOnce();
}
