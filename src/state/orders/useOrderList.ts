import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { validateSession } from '../session/validateSession';
import { useIsExpress } from '../store/useIsExpress';
import { wasCancelled } from './cancellations';
import { allOrders, filterOrders } from './filterOrders';
import { type OrderListEntry, readOrderList } from './readOrderList';
import { cancelledId } from './statusLabels';
import { useCancellations } from './useCancellations';

/** What the order list shows; "empty" only when the chain has answered that there are no orders. */
type OrderListState = 'failure' | 'waiting' | 'empty' | 'filled';

/**
 * The customer's orders that pass the filter; in the express store its own alone. They are read again whenever the
 * screen comes to the front, so that an order that was just cancelled shows it.
 */
export function useOrderList() {
  const { hooks } = useExtension();
  const isFocused = useIsFocused();
  const isExpress = useIsExpress();
  const [orders, setOrders] = useState<OrderListEntry[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const [filter, setFilter] = useState(allOrders);
  // Has the list drawn again when a cancellation is decided.
  useCancellations();

  const checkSession = useEffectEvent(() => validateSession(hooks, 'OrderList'));
  useEffect(() => {
    if (isFocused) checkSession();
  }, [isFocused]);

  usePolling({
    about: String(attempt),
    ask: () => readOrderList(hooks),
    take(reply) {
      if (reply.came === 'answer') setOrders(reply.answer);
      setHasFailed(reply.came !== 'answer');
      // The sign of a refresh stays for a second, so that the customer sees it after a fast answer too.
      if (isRefreshing) setTimeout(() => setIsRefreshing(false), 1000);
    },
  });

  const ofStore = orders
    ?.filter(({ salesChannel }) => !isExpress || salesChannel === '5')
    // The chain's list may not know of it yet.
    .map((order) => (wasCancelled(order.orderId) ? { ...order, statusId: cancelledId } : order));
  let state: OrderListState = 'filled';
  if (!ofStore) state = hasFailed ? 'failure' : 'waiting';
  else if (ofStore.length === 0) state = 'empty';

  return {
    state,
    orders: filterOrders(ofStore ?? [], filter),
    filter,
    setFilter,
    /** Whether the last reading has failed, so that the orders shown may be old. */
    isOutdated: hasFailed && !!orders,
    isRefreshing,
    refresh() {
      setHasFailed(false);
      setIsRefreshing(true);
      setAttempt(attempt + 1);
    },
  };
}
