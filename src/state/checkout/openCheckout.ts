import { linkTo } from '@/framework/navigation/linkTo';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { refuse } from '@/framework/toasts/topToasts';

import { useCartStore } from '../cart/useCartStore';

/**
 * The one way to the checkout. It sells the platform's cart, so that must be the one that the customer sees; if it
 * isn't, they are told and stay where they are.
 */
export async function openCheckout(): Promise<boolean> {
  const isSettled = await atMost(2 * patience, useCartStore.getState().settle(), false);
  if (isSettled) linkTo('/checkout');
  else {
    refuse('No pudimos confirmar tu carrito. Revísalo y vuelve a intentar.', {
      visibilityTime: 5000,
    });
  }
  return isSettled;
}
