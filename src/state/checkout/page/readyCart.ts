import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { explain } from '@/framework/toasts/topToasts';
import { useCartStore } from '@/state/cart/useCartStore';
import { awaitPurchase } from '@/state/orders/reports/purchaseFlag';
import { isSignedIn } from '@/state/session/isSignedIn';

import { ageUnknown, checkAge } from '../age/checkAge';
import { canBePaid } from '../canBePaid';
import type { CartRestrictions } from '../types';
import { type Buyer, updateProfile } from './updateProfile';

const ageUnconfirmed =
  'Llevas productos para mayores de edad. Toca "Ir a pagar" para confirmar la tuya.';

export interface ReadyCart {
  orderFormId: string;
  /** Who buys it, if it has been told already. */
  buyer?: Buyer;
}

/**
 * The cart that the customer can pay now. Who has none is told why, unless they see it in the cart. Not everybody has
 * pressed "Ir a pagar": a link leads here too, and the cart can have got more since, in another tab of a browser.
 */
export async function readyCart(
  hooks: CompiledHooks,
  restrictions?: CartRestrictions,
): Promise<ReadyCart | undefined> {
  const cart = useCartStore.getState;
  await cart().restored();
  const { orderFormId, checkoutCart } = cart();
  let buyer: Buyer | undefined;
  // It has been in the checkout before: whoever loses the page on the way back from their bank has paid it.
  if (orderFormId && orderFormId === checkoutCart) {
    // Neither needs the other's answer.
    const telling = updateProfile(hooks, orderFormId);
    await atMost(patience, cart().syncingOrderForm(), undefined);
    // What was chosen since isn't what they wanted to pay here.
    if (cart().orderFormId !== orderFormId) return undefined;
    buyer = await telling;
  }
  if (cart().items.length === 0) return undefined;
  if (!(await canBePaid())) return undefined;
  const age = await checkAge(hooks, restrictions);
  if (age.came === 'answer' && age.answer) {
    if (isSignedIn()) await awaitPurchase();
    const ready = cart().orderFormId;
    if (!ready) return undefined;
    // One that was lost meanwhile has left its goods to the next, which knows nobody yet.
    return { orderFormId: ready, buyer: ready === orderFormId ? buyer : undefined };
  }
  explain(age.came === 'answer' ? ageUnconfirmed : ageUnknown);
  return undefined;
}
