import { create } from 'zustand';

import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { useCartStore } from '@/state/cart/useCartStore';

import type { AgeProof } from './setCustomDataValidationAge';

/** What apps have noted in a cart. Without any notes the fields can be missing. */
export interface NotedInCart {
  customData?: { customApps?: { id: string }[] | null } | null;
}

/** The name under which a cart keeps that its customer is an adult. */
const ageValidation = 'validation-age';

export const isAgeNoted = ({ customData }: NotedInCart): boolean =>
  !!customData?.customApps?.some(({ id }) => id === ageValidation);

/** What the platform last said of a cart. */
export const useAgeNoted = create<{
  orderFormId?: string;
  isConfirmed?: boolean;
  /** What a guest has said of themselves in this run of the app. They may have to sign in before they can pay. */
  guestsProof?: AgeProof;
}>(() => ({}));
// Once a cart is paid or left by a sign-out, the next one may be somebody else's.
useCartStore.subscribe(({ orderFormId }, before) => {
  if (before.orderFormId && !orderFormId) useAgeNoted.setState({}, true);
});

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
