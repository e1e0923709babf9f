import { useExtension } from '@/framework/screens/ExtensionProvider';
import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { tell } from '@/framework/toasts/topToasts';
import type { ToastOptions } from '@/framework/toasts/types';
import { cartPath } from '@/state/cart/cartPath';
import { buyOrder } from '@/state/orders/buyOrder';
import type { OrderItem } from '@/state/orders/types';
import { useBusy } from '@/store/components/common/useBusy';

import { analyticsHandler } from '../AddToCart/analyticsHandler';

/**
 * Puts an order into the cart once more, and leads there. It is busy until then: a second press would buy all of it
 * twice.
 */
export function usePurchaseAgain(items: OrderItem[]) {
  const { hooks } = useExtension();
  const [isBuying, run] = useBusy();

  async function buy() {
    const hasGone = watchForLeaving();
    const bought = await buyOrder(hooks, items);
    if (!bought) return;
    const { taken, notice } = bought;
    for (const { product, quantity } of taken) {
      analyticsHandler(product, undefined, 'purchase_again', undefined, quantity);
    }
    if (notice) tell(notice.text2, notice);
    else {
      await told('Pedido agregado al carrito');
      if (hasGone()) return;
      await told('Algunos items pueden\n no estar disponibles...', {
        type: 'success',
        visibilityTime: 1000,
      });
    }
    if (taken.length > 0 && !hasGone()) linkTo(cartPath);
  }
  return { isBuying, purchaseAgain: () => run(buy) };
}

/** Resolves once the customer has had time to read it. */
const told = (text: string, options?: ToastOptions) =>
  new Promise<void>((onHide) => tell(text, { ...options, onHide }));
