import type { CompiledHooks } from '@/framework/documents';
import { askHookTwice } from '@/framework/requests/askHook';
import { readPart } from '@/framework/requests/Reply';
import { localDay } from '@/framework/utilities/localDay';
import { useCartStore } from '@/state/cart/useCartStore';

import { isAgeNoted, type NotedInCart, readAgeConfirmation } from './readAgeConfirmation';
import { type AgeProof, useAgeNoted } from './useAgeNoted';

/**
 * Where the proof was stored. When only the chain's own record has failed, the order still has the proof from its cart.
 */
export type AgeOutcome = 'confirmed' | 'in-cart-only' | 'failed';

/** Has the platform take down that this cart's customer is an adult. It does no harm to do so again. */
export async function setCustomDataValidationAge(
  proof: AgeProof,
  hooks: CompiledHooks,
): Promise<AgeOutcome> {
  const orderFormId = await useCartStore.getState().ensureCart();
  if (!orderFormId) return 'failed';
  const record = () => ({ env: { orderFormId }, ...written(proof) });

  const hook = 'useSetOrderFormValidationAge';
  const sent = readPart(await askHookTwice<NotedInCart>(hooks, hook, record()), isAgeNoted);
  // A request without an answer may have been carried out.
  const noted = sent.came === 'nothing' ? await readAgeConfirmation(hooks) : sent;
  if (noted.came !== 'answer' || !noted.answer) return 'failed';
  useAgeNoted.setState({ orderFormId, isConfirmed: true, proof });

  const kept = await askHookTwice(hooks, 'useCreateNewValidationAge', record());
  return kept.came === 'answer' ? 'confirmed' : 'in-cart-only';
}

/** A cart keeps texts alone. The birth date is a day, which no time zone shifts. */
const written = ({ documentType, documentNumber, birthDate, termsAccepted }: AgeProof) => ({
  typeDocument: documentType,
  numberDocument: documentNumber,
  birthDate: localDay(birthDate),
  registerDate: new Date().toISOString(),
  checkTerms: String(termsAccepted),
});
