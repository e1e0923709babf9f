import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { explain, explainInTurn } from '@/framework/toasts/topToasts';

import { settleNote } from '../cart/orderNote';
import { useCartStore } from '../cart/useCartStore';
import { canBePaid } from './canBePaid';

export const cartHasChanged = 'Tu carrito cambió. Revísalo y vuelve a intentar.';

/**
 * The one way to the checkout. The customer stays where they are if the cart can't be sold as they see it, if they have
 * gone to another screen meanwhile, or if it is no longer wanted. `hasChanged` tells whether the cart is another one than
 * they have last seen. A note about the order is waited for, but keeps nobody from paying.
 */
export async function openCheckout(
  isWanted = () => true,
  hasChanged = useCartStore.getState().watchForChange(),
): Promise<boolean> {
  const hasLeft = watchForLeaving();
  const [isReady, hasNote] = await Promise.all([
    canBePaid(),
    atMost(patience, settleNote(), false),
  ]);
  if (!isReady || hasLeft() || !isWanted()) return false;
  if (hasChanged()) {
    explain(cartHasChanged);
    return false;
  }
  linkTo('/checkout');
  if (!hasNote) {
    explainInTurn(
      'No pudimos enviar tus observaciones. Vuelve al carrito para intentarlo de nuevo.',
    );
  }
  return true;
}
