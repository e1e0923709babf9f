import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import type { OrderInProgressEntry } from '../machines/cartManager/definition';
import { useWishes } from '../orders/cancellations';
import { useHasSessionEnded } from '../token/sessionNotice';
import { followExpressOrders, type CourierNews, useCourierNews } from './followExpressOrders';

export interface ExpressOrder extends OrderInProgressEntry, CourierNews {
  /** Whether its customer waits to hear if it comes at all. */
  isCancelling: boolean;
}

/**
 * The customer's express orders that are on their way, and those of whose delivery they haven't heard yet, as far as the
 * courier tells of them. However many parts of a screen follow them, the courier is asked once.
 */
export function useExpressOrders(): ExpressOrder[] {
  const { hooks } = useExtension();
  const { StateMachine } = useCommons();
  const isSignedIn = useIsSignedIn();
  const hasSessionEnded = useHasSessionEnded();
  const news = useCourierNews();
  const wishes = useWishes();
  const orders = StateMachine.getData('cartManager')?.context.ordersStatuses?.isInProgress ?? [];
  const orderIds = orders.map(({ orderId }) => orderId).join();

  usePolling({
    about: isSignedIn && !hasSessionEnded && orderIds ? orderIds : undefined,
    every: 20_000,
    ask: () => followExpressOrders(orderIds, hooks),
  });
  if (!isSignedIn) return [];
  return orders.flatMap((order) => {
    const known = news[order.orderId];
    return known ? { ...order, ...known, isCancelling: wishes.includes(order.orderId) } : [];
  });
}
