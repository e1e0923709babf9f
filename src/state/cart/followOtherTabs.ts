import { onChangeElsewhere } from '@/device/storage/otherTabs';
import { isEqual } from '@/framework/utilities/isEqual';

import type { SavedCart } from './cartStorage';
import type { createCartStore } from './createCartStore';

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

    const { leftCart, perhapsPaid, keptCarts } = getState();
    const left = {
      leftCart: next.leftCart,
      perhapsPaid: next.perhapsPaid ?? [],
      keptCarts: next.keptCarts ?? [],
    };
    if (!isEqual(left, { leftCart, perhapsPaid, keptCarts })) setState(left);
  });
}
