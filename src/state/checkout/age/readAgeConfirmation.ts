import { create } from 'zustand';

import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { useCartStore } from '@/state/cart/useCartStore';
import { saidOnly } from '@/state/session/normalizeUser';
import { signedInUser } from '@/state/session/signedInUser';

import type { CartRestrictions } from '../types';
import type { AgeProof } from './setCustomDataValidationAge';

/** What apps have noted in a cart. Without any notes the fields can be missing. */
export interface NotedInCart {
  customData?: { customApps?: { id: string }[] | null } | null;
}

/** The name under which a cart keeps that its customer is an adult. */
const ageValidation = 'validation-age';

export const isAgeNoted = ({ customData }: NotedInCart): boolean =>
  !!customData?.customApps?.some(({ id }) => id === ageValidation);

/** What is known of the age that the goods in the cart ask for. */
export const useAgeNoted = create<{
  /** What the platform last said of a cart. */
  orderFormId?: string;
  isConfirmed?: boolean;
  /** What the customer has said of themselves. The goods can move to a cart that doesn't know, as at a sign-in. */
  proof?: AgeProof;
  /**
   * What the cart's screen restricted when "Ir a pagar" was pressed. The checkout's screen is published by itself: if it
   * named other goods, it would send customers back who are asked nothing in the cart.
   */
  restrictions?: Partial<CartRestrictions>;
}>(() => ({}));
// After a purchase, a sign-out or a change of stores the next goods may be somebody else's.
useCartStore.subscribe(({ items }, before) => {
  if (items.length === 0 && before.items.length > 0) useAgeNoted.setState({}, true);
});

/** What the customer has said of their age. Where a guest has said it, somebody else may have signed in since. */
export function ownProof(): AgeProof | undefined {
  const { proof } = useAgeNoted.getState();
  const document = saidOnly(signedInUser()?.document);
  return !document || document === proof?.documentNumber ? proof : undefined;
}

/** Whether the customer has already confirmed their age for this cart, as the platform has it. */
export async function readAgeConfirmation(hooks: CompiledHooks): Promise<Reply<boolean>> {
  const orderFormId = await useCartStore.getState().ensureCart();
  if (!orderFormId) return nothing;
  const known = useAgeNoted.getState();
  // A confirmation is never taken back.
  if (known.isConfirmed && orderFormId === known.orderFormId) return answered(true);
  const input = { orderFormId };
  const noted = await askHookInTime<NotedInCart>(hooks, 'useOrderForm', { input });
  const confirmation = readPart(noted, isAgeNoted);
  if (confirmation.came === 'answer') {
    useAgeNoted.setState({ orderFormId, isConfirmed: confirmation.answer });
  } else console.error('Error al obtener la validacion de edad en Custom Data', confirmation);
  return confirmation;
}
