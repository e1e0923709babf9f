import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import type { OrderInProgressEntry } from '../machines/cartManager/definition';
import { useWishes } from '../orders/cancellations';
import { useHasSessionEnded } from '../token/sessionNotice';
import {
  type CourierNews,
  followExpressOrders,
  isRecent,
  useCourierNews,
} from './followExpressOrders';

export interface ExpressOrder extends OrderInProgressEntry, CourierNews {
  /** Whether its cancellation was requested and isn't decided yet. */
  isCancelling: boolean;
}

/**
 * The customer's express orders that are on their way, and delivered ones until the customer has closed their notice.
 * Several components can use this: the courier is asked only once.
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
    // An app that was left in memory still has the news of another day.
    return known && isRecent(order.startDate)
      ? { ...order, ...known, isCancelling: wishes.includes(order.orderId) }
      : [];
  });
}
