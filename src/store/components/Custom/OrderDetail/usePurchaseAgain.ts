import { useState } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { shareRun } from '@/framework/requests/shareRun';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { tell } from '@/framework/toasts/topToasts';
import type { ToastOptions } from '@/framework/toasts/types';
import { cartPath } from '@/state/cart/cartPath';
import { buyMissing } from '@/state/orders/buyMissing';
import { type BoughtOrder, buyOrder } from '@/state/orders/buyOrder';
import type { OrderItem } from '@/state/orders/types';
import { leaveClosedStore } from '@/state/storeSwitch/changeStore';
import { useBusy } from '@/store/components/common/useBusy';

import { analyticsHandler } from '../AddToCart/analyticsHandler';

interface Way {
  buy: (
    hooks: CompiledHooks,
    items: OrderItem[],
  ) => Promise<Omit<BoughtOrder, 'taken'> | undefined>;
  /** Toasts that are shown one after the other when the whole order is in the cart. */
  texts: [string, ToastOptions?][];
}

/**
 * Buys all of an order, on top of what the cart has already. If the customer goes back while that is slow, and presses
 * again, the order is still bought only once.
 */
export const wholeOrder: Way = {
  buy: shareRun(
    async (hooks, items) => {
      const bought = await buyOrder(hooks, items);
      for (const { product, quantity } of bought?.taken ?? []) {
        analyticsHandler(product, undefined, 'purchase_again', undefined, quantity);
      }
      return bought;
    },
    (_, items) => items.map(({ id, quantity }) => `${id} x ${quantity}`).join(),
  ),
  texts: [
    ['Pedido agregado al carrito'],
    ['Algunos items pueden\n no estar disponibles...', { type: 'success', visibilityTime: 1000 }],
  ],
};

/** Buys only those products that the cart doesn't have. */
export const missingProducts: Way = {
  buy: buyMissing,
  texts: [
    ['Pedido agregado al carrito', { visibilityTime: 1000 }],
    ['Algunos items pueden no estar disponibles...', { type: 'info', visibilityTime: 1000 }],
  ],
};

/** The props of a button that puts an order into the cart again, and then opens the cart. */
export function usePurchaseAgain(items: OrderItem[], { buy, texts }: Way) {
  const { hooks } = useExtension();
  // Stays busy until the cart is open, because a second press would buy everything twice.
  const [isBusy, run] = useBusy();
  const [isTold, setIsTold] = useState(false);

  async function purchase() {
    const hasGone = watchForLeaving();
    // Overnight the express store closes under an open order. Who reads so can still buy it in the main one.
    if (await leaveClosedStore(hooks)) return;
    const bought = await buy(hooks, items);
    if (!bought) return;
    const { isInCart, notice } = bought;
    if (notice) tell(notice.text2, notice);
    else {
      setIsTold(true);
      for (const [text, options] of texts) if (!hasGone()) await told(text, options);
      setIsTold(false);
    }
    if (isInCart && !hasGone()) linkTo(cartPath);
  }
  return { isLoading: isBusy && !isTold, disabled: isBusy, onPress: () => run(purchase) };
}

/** Shows a toast, and resolves when it has gone. */
const told = (text: string, options?: ToastOptions) =>
  new Promise<void>((onHide) => tell(text, { ...options, onHide }));
