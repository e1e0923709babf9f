import { ask } from '@/framework/requests/ask';
import { type AnswerOf, nothing, type Reply } from '@/framework/requests/Reply';

import { useCartStore } from '../cart/useCartStore';

/**
 * Asks something about the customer's cart. When the platform turns out to have lost the cart, it is asked
 * about the next one.
 */
export async function askCart<Raw>(
  request: (orderFormId: string, signal: AbortSignal) => Promise<Raw>,
): Promise<Reply<AnswerOf<Raw>>> {
  async function askOnce() {
    const orderFormId = await useCartStore.getState().ensureCart();
    if (!orderFormId) return nothing;
    return ask((signal) => request(orderFormId, signal), { twice: true });
  }
  const reply = await askOnce();
  // Only a platform that answers has lost a cart: nobody waits for another request to a silent one.
  if (reply.came !== 'refusal') return reply;
  // Forgets a lost cart.
  await useCartStore.getState().syncingOrderForm();
  return useCartStore.getState().orderFormId ? reply : askOnce();
}
