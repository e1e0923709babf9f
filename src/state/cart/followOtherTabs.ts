import { onChangeElsewhere } from '@/device/storage/otherTabs';

import type { createCartStore } from './createCartStore';
import type { CartLines } from './types';

const cartIn = (record: string | null): Partial<CartLines> & { orderFormId?: string } =>
  record ? JSON.parse(record).state : {};

/**
 * In a browser the customer can have paid the cart in another tab, or have signed out there. This one must leave it
 * too: to it the platform's cart would only seem lost, and its lines would be put into the next.
 */
export function followOtherTabs({ getState }: ReturnType<typeof createCartStore>): void {
  onChangeElsewhere('cart-storage', (now, before) => {
    const { orderFormId, leavePaidCart, saveOrderFormId } = getState();
    const next = cartIn(now);
    const isLeft = !next.orderFormId && !next.items?.length;
    if (orderFormId && isLeft && cartIn(before).orderFormId === orderFormId) {
      leavePaidCart(orderFormId);
    }
    if (!orderFormId && next.orderFormId) saveOrderFormId(next.orderFormId);
  });
}
