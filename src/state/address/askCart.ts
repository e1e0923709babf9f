import type { StateMachineAccess } from '@/framework/machines/stateMachineAccess';

import { useCartStore } from '../cart/useCartStore';
import { ensureCart } from './ensureCart';
import { expectAnswer, hasFailed, repeatOnce } from './repeatOnce';

/**
 * What a request about the customer's cart answers, or an exception in the place of a failure. When the
 * platform turns out to have lost the cart, it is asked about the next one.
 */
export async function askCart<Answer>(
  machines: StateMachineAccess,
  request: (orderFormId: string, signal: AbortSignal) => Promise<Answer>,
) {
  async function ask() {
    const orderFormId = await ensureCart(machines);
    if (!orderFormId) throw new Error('There is no cart to ask about');
    return repeatOnce((signal) => request(orderFormId, signal));
  }
  const answer = await ask();
  if (!hasFailed(answer)) return expectAnswer(answer);
  // Forgets a lost cart.
  await useCartStore.getState().syncingOrderForm();
  return expectAnswer(useCartStore.getState().orderFormId ? answer : await ask());
}
