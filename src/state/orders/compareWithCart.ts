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
 * Compares an order with the platform's cart: which of its products are there, and which are missing. Gives nothing
 * when there is no delivery address, when the cart can't be read or when there is nothing to buy, which the customer
 * has been told, or when they have left the store or the account meanwhile.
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
  const hasLeft = cart.watchForDeparture();
  const sorting = sortOrder(hooks, bought);
  // Changes that still wait to be sent to the platform would overwrite what is added now.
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
    /** How many units were bought, warranties included. */
    units: countUnits(bought),
    inCart: inCart.answer,
    ...updateQuantitiesAndFindMissing(inCart.answer, goods),
  };
}
