import type { CompiledHooks } from '@/framework/documents';
import { askHookInTime } from '@/framework/requests/askHook';
import { answered, nothing, readPart, type Reply } from '@/framework/requests/Reply';
import { useCartStore } from '@/state/cart/useCartStore';

import { useAgeNoted } from './useAgeNoted';

/** What apps have noted in a cart. Without any notes the fields can be missing. */
export interface NotedInCart {
  customData?: { customApps?: { id: string }[] | null } | null;
}

/** The name under which a cart keeps that its customer is an adult. */
const ageValidation = 'validation-age';

export const isAgeNoted = ({ customData }: NotedInCart): boolean =>
  !!customData?.customApps?.some(({ id }) => id === ageValidation);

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
