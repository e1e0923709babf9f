import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { answered, type Reply, tooLate } from '@/framework/requests/Reply';
import { useCartStore } from '@/state/cart/useCartStore';

import type { CartRestrictions } from '../types';
import { needsAge } from './needsAge';
import { readAgeConfirmation } from './readAgeConfirmation';

export const ageUnknown = 'No pudimos saber si ya confirmaste tu edad. Intenta de nuevo.';

/** Whether the customer is known to be an adult, if the cart has goods for adults alone; true for any other cart. */
export async function checkAge(
  hooks: CompiledHooks,
  restrictions?: Partial<CartRestrictions>,
): Promise<Reply<boolean>> {
  if (!needsAge(useCartStore.getState().items, restrictions)) return answered(true);
  return atMost(2 * patience, readAgeConfirmation(hooks), tooLate);
}
