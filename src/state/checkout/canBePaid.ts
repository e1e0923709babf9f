import { refuse } from '@/framework/toasts/topToasts';

import { isMissingGoods } from '../cart/lines/isMissingGoods';
import { useCartStore } from '../cart/useCartStore';
import { settleCart } from './settleCart';

/** Whether the platform has the cart that the customer sees, and can deliver all of it. If not, they are told. */
export async function canBePaid(): Promise<boolean> {
  if (!(await settleCart())) return false;
  if (!isMissingGoods(useCartStore.getState())) return true;
  refuse('Algunos productos no están disponibles. Quítalos para poder pagar.', {
    visibilityTime: 5000,
  });
  return false;
}
