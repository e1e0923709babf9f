import { linkTo } from '@/framework/navigation/linkTo';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { refuse } from '@/framework/toasts/topToasts';

import { settleNote } from '../cart/orderNote';
import { useCartStore } from '../cart/useCartStore';

/**
 * The one way to the checkout. It sells the platform's cart, so that must be the one that the customer sees; if it
 * isn't, they are told and stay where they are. A note about the order is waited for, but keeps nobody from paying.
 */
export async function openCheckout(): Promise<boolean> {
  const [isSettled, hasNote] = await Promise.all([
    atMost(2 * patience, useCartStore.getState().settle(), false),
    atMost(patience, settleNote(), false),
  ]);
  if (isSettled) {
    linkTo('/checkout');
    if (!hasNote) {
      refuse('No pudimos enviar tus observaciones. Vuelve al carrito para intentarlo de nuevo.', {
        visibilityTime: 5000,
      });
    }
  } else {
    refuse('No pudimos confirmar tu carrito. Revísalo y vuelve a intentar.', {
      visibilityTime: 5000,
    });
  }
  return isSettled;
}
