import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { refuse } from '@/framework/toasts/topToasts';

import { useCartStore } from '../cart/useCartStore';

/** Whether the platform's cart, which the checkout sells, is the one that the customer sees. If not, they are told. */
export async function settleCart(): Promise<boolean> {
  const isSettled = await atMost(2 * patience, useCartStore.getState().settle(), false);
  if (!isSettled) {
    refuse('No pudimos confirmar tu carrito. Revísalo y vuelve a intentar.', {
      visibilityTime: 5000,
    });
  }
  return isSettled;
}
