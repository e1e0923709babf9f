import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { askHook } from '@/framework/requests/askHook';
import { documentNames } from '@/state/customer/documentNames';

export const typeDocument = (code?: string): string | undefined =>
  code && (documentNames[code] ?? code);

/** Tells the cart who buys it, so that the checkout needn't ask. */
export function updateProfile(hooks: CompiledHooks, orderFormId: string) {
  const customer = stateMachines.getData('authentication');
  if (customer?.value === 'unauthorized') {
    return askHook(hooks, 'useUpdateProfileCheckoutUnauthorized', { orderFormId });
  }
  const documentType = typeDocument(customer?.context.user?.typeDocument);
  return askHook(hooks, 'useUpdateProfileCheckout', { orderFormId, documentType });
}
