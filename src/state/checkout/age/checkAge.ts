import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { answered, type Reply, tooLate } from '@/framework/requests/Reply';
import { useCartStore } from '@/state/cart/useCartStore';
import { isSignedIn } from '@/state/session/isSignedIn';

import type { CartRestrictions } from '../types';
import { needsAge } from './needsAge';
import { readAgeConfirmation, useAgeNoted } from './readAgeConfirmation';
import { setCustomDataValidationAge } from './setCustomDataValidationAge';

export const ageUnknown = 'No pudimos saber si ya confirmaste tu edad. Intenta de nuevo.';

let ofCart: Partial<CartRestrictions> | undefined;

/**
 * Notes what the cart's screen took for goods for adults alone when "Ir a pagar" was pressed. The checkout's screen is
 * published by itself: if it named other goods, it would send customers back who are asked nothing in the cart.
 */
export const noteRestrictions = (restrictions?: CartRestrictions): void => {
  ofCart = restrictions ?? {};
};
export const restrictionsOfCart = () => ofCart;

/** Whether the customer is known to be an adult, if the cart has goods for adults alone; true for any other cart. */
export async function checkAge(
  hooks: CompiledHooks,
  restrictions?: Partial<CartRestrictions>,
): Promise<Reply<boolean>> {
  if (!needsAge(useCartStore.getState().items, restrictions)) return answered(true);
  const age = await atMost(2 * patience, readAgeConfirmation(hooks), tooLate);
  const { guestsProof } = useAgeNoted.getState();
  if (age.came !== 'answer' || age.answer || !guestsProof || !isSignedIn()) return age;
  // Their sign-in has moved the goods to another cart, which doesn't know yet.
  useAgeNoted.setState({ guestsProof: undefined });
  return answered((await setCustomDataValidationAge(guestsProof, hooks)) !== 'failed');
}
