import { onChangeElsewhere } from '@/device/storage/otherTabs';
import { isEqual } from '@/framework/utilities/isEqual';

import type { SavedCart } from './cartStorage';
import type { createCartStore } from './createCartStore';

/**
 * In a browser the customer can have paid the cart in another tab, or have signed out there. This one must leave it
 * too: to it the platform's cart would only seem lost, and its lines would be put into the next. A tab in the other
 * store keeps its own cart. What else waits for the customer, waits in all of them.
 */
export function followOtherTabs({ getState, setState }: ReturnType<typeof createCartStore>): void {
  onChangeElsewhere('cart-storage', (now) => {
    const { orderFormId, leftCart, perhapsPaid, keptCart, ...cart } = getState();
    const next: Partial<SavedCart> = now ? JSON.parse(now).state : {};
    const left = {
      leftCart: next.leftCart,
      perhapsPaid: next.perhapsPaid ?? [],
      keptCart: next.keptCart,
    };
    if (!isEqual(left, { leftCart, perhapsPaid, keptCart })) setState(left);
    if (!orderFormId) {
      if (next.orderFormId) cart.saveOrderFormId(next.orderFormId);
    } else if (next.leftCart === orderFormId) cart.leavePaidCart(orderFormId);
    else if (next.orderFormId === orderFormId) cart.doubtCart();
  });
}
