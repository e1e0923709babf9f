import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { ask, patience } from '@/framework/requests/ask';
import { askHookTwice } from '@/framework/requests/askHook';
import { atMost } from '@/framework/requests/atMost';
import { readPart, tooLate } from '@/framework/requests/Reply';
import type { ProfileAddress } from '@/state/address/types';
import { getOrderFormDataFetch } from '@/state/cart/requests/getOrderFormDataFetch';
import { isSignedIn } from '@/state/session/isSignedIn';
import { watchForMoves } from '@/state/session/sessionInTurn';

import { destinationIn, tellCustomer, type ToldCart } from './tellCustomer';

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
    value === 'unauthorized' ? tellGuest(hooks, orderFormId) : tellCustomer(hooks, orderFormId);
  const told = await atMost(patience, telling, tooLate);
  const address = told.came === 'answer' ? told.answer.address : undefined;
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

const tellGuest = async (hooks: CompiledHooks, orderFormId: string) =>
  readPart(
    await askHookTwice<ToldCart>(hooks, 'useUpdateProfileCheckoutUnauthorized', { orderFormId }),
    destinationIn,
  );

async function isNamed(email: string, orderFormId: string): Promise<boolean> {
  const cart = await ask((signal) => getOrderFormDataFetch(orderFormId, signal));
  if (cart.came !== 'answer') return false;
  const named = cart.answer.clientProfileData?.email;
  return !named || named.toLowerCase() === email.toLowerCase();
}
