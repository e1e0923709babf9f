import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { explain } from '@/framework/toasts/topToasts';

import { isMissingGoods } from '../cart/lines/isMissingGoods';
import { useCartStore } from '../cart/useCartStore';

/** Whether the platform has the cart that the customer sees, and can deliver all of it. If not, they are told. */
export async function canBePaid(options?: { isReadLater?: boolean }): Promise<boolean> {
  const { perhapsPaid, settle } = useCartStore.getState();
  const isSettled = await atMost(2 * patience, settle(options), false);
  if (!isSettled) {
    // About goods that may be paid already the cart asks the customer by itself.
    if (useCartStore.getState().perhapsPaid === perhapsPaid) {
      explain('No pudimos confirmar tu carrito. Revísalo y vuelve a intentar.');
    }
    return false;
  }
  if (!isMissingGoods(useCartStore.getState())) return true;
  explain('Algunos productos no están disponibles. Quítalos para poder pagar.');
  return false;
}
