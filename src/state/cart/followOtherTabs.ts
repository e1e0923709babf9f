import { onChangeElsewhere } from '@/device/storage/otherTabs';
import { isEqual } from '@/framework/utilities/isEqual';

import { signedInUser } from '../session/signedInUser';
import { readOtherCarts, type SavedCart } from './cartStorage';
import type { createCartStore } from './createCartStore';
import { isKeptFor } from './keptCarts';

/**
 * Leaves the cart in this tab when the customer has paid it in another one of the same browser, or has signed out
 * there: here the platform's cart would only seem lost, and its lines would be put into the next. A tab in the other
 * store keeps its own cart. Carts that are kept or perhaps paid are the same in all tabs.
 */
export function followOtherTabs({ getState, setState }: ReturnType<typeof createCartStore>): void {
  onChangeElsewhere('cart-storage', (now) => {
    const { orderFormId, leavePaidCart, doubtCart, saveOrderFormId } = getState();
    const next: Partial<SavedCart> = now ? JSON.parse(now).state : {};
    if (!orderFormId) {
      if (next.orderFormId) saveOrderFormId(next.orderFormId);
    } else if (next.leftCart === orderFormId) leavePaidCart(orderFormId);
    else if (next.orderFormId === orderFormId) doubtCart();

    const { leftCart, perhapsPaid, keptCarts, isCustomers } = getState();
    const stored = readOtherCarts(next);
    const left = {
      ...stored,
      leftCart: next.leftCart,
      keptCarts: isCustomers
        ? stored.keptCarts.filter((cart) => isKeptFor(cart, signedInUser()?.email))
        : stored.keptCarts,
    };
    // A tab where somebody else was signed in before can store their carts once more: they are removed again.
    const hasOthers = left.keptCarts.length < stored.keptCarts.length;
    if (hasOthers || !isEqual(left, { leftCart, perhapsPaid, keptCarts })) setState(left);
  });
}
