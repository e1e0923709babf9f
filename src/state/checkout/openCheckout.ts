import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { explain } from '@/framework/toasts/topToasts';

import { settleNote } from '../cart/orderNote';
import { canBePaid } from './canBePaid';

/**
 * The one way to the checkout. The customer stays where they are if the cart can't be sold as they see it, if they have
 * gone to another screen meanwhile, or if it is no longer wanted. A note about the order is waited for, but keeps
 * nobody from paying.
 */
export async function openCheckout(isWanted = () => true): Promise<boolean> {
  const hasLeft = watchForLeaving();
  const [isReady, hasNote] = await Promise.all([
    canBePaid(),
    atMost(patience, settleNote(), false),
  ]);
  if (!isReady || hasLeft() || !isWanted()) return false;
  linkTo('/checkout');
  if (!hasNote) {
    explain('No pudimos enviar tus observaciones. Vuelve al carrito para intentarlo de nuevo.');
  }
  return true;
}
