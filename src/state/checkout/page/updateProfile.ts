import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask, patience } from '@/framework/requests/ask';
import { askHookTwice } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { nothing } from '@/framework/requests/Reply';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { documentNames } from '@/state/customer/documentNames';
import { isSignedIn } from '@/state/session/isSignedIn';

export const typeDocument = (code?: string): string | undefined =>
  code && (documentNames[code] ?? code);

/**
 * Tells the cart who buys it, so that the checkout needn't ask. Answers whether it can be paid: a guest's order would go
 * out under another address, where the cart still names that one.
 */
export async function updateProfile(hooks: CompiledHooks, orderFormId: string): Promise<boolean> {
  const { value, context } = stateMachines.getData('authentication') ?? {};
  const user = context?.user;
  const telling =
    value === 'unauthorized'
      ? askHookTwice(hooks, 'useUpdateProfileCheckoutUnauthorized', { orderFormId })
      : askHookTwice(hooks, 'useUpdateProfileCheckout', {
          orderFormId,
          documentType: typeDocument(user?.typeDocument),
        });
  const told = await atMost(patience, telling, nothing);
  // The web store knows customers by their sign-in, and asks who has given no address.
  if (told.came === 'answer' || isSignedIn() || !user?.email) return true;
  const cart = await ask((signal) => getOrderFormDataFetch(orderFormId, signal), { twice: true });
  if (cart.came !== 'answer') return false;
  const named = cart.answer.clientProfileData?.email;
  return !named || named.toLowerCase() === user.email.toLowerCase();
}
