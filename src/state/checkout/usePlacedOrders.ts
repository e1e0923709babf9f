import { useEffect, useEffectEvent, useState } from 'react';

import type { CompiledHooks } from '@/framework/documents';
import { stateMachines } from '@/framework/machines/stateMachines';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { askHook } from '@/framework/requests/askHook';
import { nothing, type Reply } from '@/framework/requests/Reply';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { watchForSignOut } from '@/framework/storage/sessionCookies';

import type { Address } from '../machines/geoManager/definition';
import { awaitOrder } from '../orders/cancellations';
import { findPurchase } from '../orders/purchases';
import { readPlacedOrders } from '../orders/readPlacedOrders';
import { recordPurchase } from '../orders/reports/recordPurchase';
import { reportSponsoredPurchase } from '../orders/reports/reportSponsoredPurchase';
import { useLogFirstPurchase } from '../orders/reports/useLogFirstPurchase';
import { isOfChain } from '../orders/sellers';
import type { PlacedOrder } from '../orders/types';
import { isSignedIn } from '../session/isSignedIn';
import { isExpressActive } from '../store/activeSalesChannel';
import { keepPlaces } from '../tracking/useOpenOrders';
import { followOrder } from './followOrder';

/** The orders of a purchase, for the screen that confirms it. */
export function usePlacedOrders(orderGroup: string) {
  const { hooks } = useExtension();
  const analytics = useLogFirstPurchase(hooks);
  const [orders, setOrders] = useState<PlacedOrder[]>([]);
  const [isMissing, setIsMissing] = useState(false);
  /** What is being loaded. */
  const [awaited, setAwaited] = useState<'orders' | 'refresh' | undefined>('orders');

  const load = () =>
    loadPurchase(hooks, orderGroup, analytics).then((reply) => {
      // After a failure the orders that were loaded before stay.
      if (reply.came === 'answer') setOrders(reply.answer);
      setIsMissing(reply.came === 'refusal');
      setAwaited(undefined);
    });
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);
  // Right after the payment the platform may not have a day for the delivery yet.
  useRenewal(async () => {
    // Who has been told of a failure gets the whole purchase loaded again.
    if (orders.length === 0) return () => {};
    const reply = await readPlacedOrders(hooks, orderGroup);
    return reply.came === 'answer' ? () => setOrders(reply.answer) : undefined;
  });

  function loadAgain(what: 'orders' | 'refresh') {
    setAwaited(what);
    load();
  }

  return {
    orders,
    /** The platform's last answer was that this customer has no such order. */
    isMissing,
    isLoading: awaited === 'orders',
    refreshing: awaited === 'refresh',
    retry: () => loadAgain('orders'),
    refresh: () => loadAgain('refresh'),
  };
}

/**
 * Reads a purchase's orders. Without waiting for it, it also reports the purchase, has the next cart delivered to the
 * same address, and reads the customer's addresses, as they may have entered a new one in the checkout.
 */
async function loadPurchase(
  hooks: CompiledHooks,
  orderGroup: string,
  analytics: ReturnType<typeof useLogFirstPurchase>,
): Promise<Reply<PlacedOrder[]>> {
  const userId = stateMachines.getData('authentication')?.context.user?.id;
  const hasSignedOut = watchForSignOut();
  const reply = await readPlacedOrders(hooks, orderGroup);
  if (hasSignedOut()) return nothing;
  if (isSignedIn()) refreshAddresses(hooks, userId);
  if (reply.came !== 'answer') return reply;
  const orders = reply.answer;
  keepPlaces(isExpressActive() ? 'express' : 'main', ownOrders(orders));
  followOrder(hooks, orderGroup, orders);
  // Not for a purchase that was opened by a link: its orders may have been cancelled long ago.
  if (findPurchase(orderGroup)) for (const { orderId } of orders) awaitOrder(orderId);
  recordPurchase(orders, analytics);
  if (!isExpressActive()) reportSponsoredPurchase(hooks, orders[0]!, userId);
  return reply;
}

/** The ids of the orders that a home shows: those that the chain delivers itself, not its partners. */
const ownOrders = (orders: PlacedOrder[]) =>
  orders
    .filter(({ sellers }) => sellers?.every(({ id }) => id === '1' || isOfChain(id)))
    .map(({ orderId }) => orderId);

async function refreshAddresses(hooks: CompiledHooks, userId?: string) {
  const reply = await askHook<{ addresses?: Address[] }>(hooks, 'useGetUserAddressApi', {
    id: { email: userId },
  });
  if (reply.came !== 'answer') return;
  stateMachines.send('geoManager', 'FETCH_FROM_CLOUD', { addressList: reply.answer.addresses });
}
