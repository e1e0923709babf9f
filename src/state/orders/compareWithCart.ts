import type { CompiledHooks } from '@/framework/documents';
import { patience } from '@/framework/requests/ask';
import { atMost } from '@/framework/requests/atMost';
import { refuse } from '@/framework/toasts/topToasts';

import { ensureAddress } from '../address/ensureAddress';
import { readCartLines } from '../cart/readCartLines';
import { useCartStore } from '../cart/useCartStore';
import { isBought } from './isBought';
import { countUnits, sortOrder } from './sortOrder';
import type { OrderItem } from './types';
import { updateQuantitiesAndFindMissing } from './updateQuantitiesAndFindMissing';

/**
 * What the platform's cart has of an order, and what it lacks. Nothing when nobody knows where orders go, when the cart
 * can't be read, or when there is nothing to buy: the customer is led on, or hears of it. Nothing either when they have
 * left the store or the account meanwhile.
 */
export async function compareWithCart(hooks: CompiledHooks, items: OrderItem[]) {
  if (!ensureAddress()) return undefined;
  const bought = items.filter(isBought);
  if (bought.length === 0) {
    refuse('Este pedido no tiene productos para volver a comprar.');
    return undefined;
  }
  const cart = useCartStore.getState();
  await cart.restored();
  const hasLeft = cart.watchForLeaving();
  const sorting = sortOrder(hooks, bought);
  // What waits to be sent would be laid over what comes in afterwards.
  const isSettled = await atMost(2 * patience, cart.settle(), false);
  const inCart = isSettled ? await readCartLines(hooks) : undefined;
  const { goods, ...order } = await sorting;
  if (hasLeft()) return undefined;
  if (inCart?.came !== 'answer') {
    refuse('No pudimos leer tu carrito. Revísalo y vuelve a intentarlo.');
    return undefined;
  }
  return {
    ...order,
    /** How many were bought. */
    units: countUnits(bought),
    inCart: inCart.answer,
    ...updateQuantitiesAndFindMissing(inCart.answer, goods),
  };
}
