import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { explain } from '@/framework/toasts/topToasts';
import { useCartStore } from '@/state/cart/useCartStore';
import { awaitPurchase } from '@/state/orders/reports/purchaseFlag';
import { isSignedIn } from '@/state/session/isSignedIn';

import { ageUnknown, checkAge } from '../age/checkAge';
import { useAgeNoted } from '../age/useAgeNoted';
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
 * The cart that the customer can pay now. If there is none they are told why, unless the cart shows it. All is checked
 * here once more: a link leads here too, without "Ir a pagar", and the cart can have been changed elsewhere.
 */
export async function readyCart(
  hooks: CompiledHooks,
  restrictions?: CartRestrictions,
): Promise<ReadyCart | undefined> {
  const cart = useCartStore.getState;
  await cart().restored();
  const { orderFormId, checkoutCart } = cart();
  let buyer: Buyer | undefined;
  // A cart that was in the checkout before may be paid: the page can get lost on the way back from the bank.
  if (orderFormId && orderFormId === checkoutCart) {
    // This leaves one that may be somebody else's by now, who mustn't hear of the customer.
    if ((await cart().ensureCart()) !== orderFormId) return undefined;
    // Both requests run at the same time.
    const telling = updateProfile(hooks, orderFormId);
    await atMost(patience, cart().syncingOrderForm(), undefined);
    // The platform has forgotten the cart. The next one isn't what the customer wanted to pay here.
    if (cart().orderFormId !== orderFormId) return undefined;
    buyer = await telling;
  }
  if (cart().items.length === 0) return undefined;
  if (!(await canBePaid())) return undefined;
  const age = await checkAge(hooks, useAgeNoted.getState().restrictions ?? restrictions);
  if (age.came === 'answer' && age.answer) {
    if (isSignedIn()) await awaitPurchase();
    const ready = cart().orderFormId;
    if (!ready) return undefined;
    // If the cart was lost meanwhile, its goods are in the next one, which hasn't been told yet who buys it.
    return { orderFormId: ready, buyer: ready === orderFormId ? buyer : undefined };
  }
  explain(age.came === 'answer' ? ageUnconfirmed : ageUnknown);
  return undefined;
}
