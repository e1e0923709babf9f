import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask, patience } from '@/framework/requests/ask';
import { askHookTwice } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { tooLate } from '@/framework/requests/Reply';
import type { ProfileAddress } from '@/state/address/types';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { documentNames } from '@/state/customer/documentNames';
import { isSignedIn } from '@/state/session/isSignedIn';
import { watchForMoves } from '@/state/session/sessionInTurn';

export const typeDocument = (code?: string): string | undefined =>
  code && (documentNames[code] ?? code);

interface ToldCart {
  updateOrderFormProfile?: { shipping?: { selectedAddress?: ProfileAddress | null } | null };
}

export interface Buyer {
  /**
   * Whether they can pay the cart. False when it may name another guest, under whose e-mail address the order would go
   * out.
   */
  isTheirs: boolean;
  /** Where the cart goes, if its answer has told that and the address can't have been changed since. */
  findAddress(): ProfileAddress | undefined;
}

/** Tells the cart who buys it, so that the checkout needn't ask. */
export async function updateProfile(hooks: CompiledHooks, orderFormId: string): Promise<Buyer> {
  const hasMoved = watchForMoves();
  const { value, context } = stateMachines.getData('authentication') ?? {};
  const user = context?.user;
  const telling =
    value === 'unauthorized'
      ? askHookTwice<ToldCart>(hooks, 'useUpdateProfileCheckoutUnauthorized', { orderFormId })
      : askHookTwice<ToldCart>(hooks, 'useUpdateProfileCheckout', {
          orderFormId,
          documentType: typeDocument(user?.typeDocument),
        });
  const told = await atMost(patience, telling, tooLate);
  const cart = told.came === 'answer' ? told.answer.updateOrderFormProfile : undefined;
  const address = cart?.shipping?.selectedAddress;
  return {
    // The web store knows customers by their sign-in, and asks guests who have given no e-mail address for one.
    isTheirs:
      told.came === 'answer' ||
      isSignedIn() ||
      !user?.email ||
      (await isNamed(user.email, orderFormId)),
    findAddress: () => (address?.street && !hasMoved() ? address : undefined),
  };
}

async function isNamed(email: string, orderFormId: string): Promise<boolean> {
  const cart = await ask((signal) => getOrderFormDataFetch(orderFormId, signal));
  if (cart.came !== 'answer') return false;
  const named = cart.answer.clientProfileData?.email;
  return !named || named.toLowerCase() === email.toLowerCase();
}
