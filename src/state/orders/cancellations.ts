import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { stateMachines } from '@/framework/machines/stateMachines';
import { persistedValue } from '@/framework/storage/persistedValue';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { showQueuedToast } from '@/framework/toasts/showQueuedToast';
import { explain } from '@/framework/toasts/topToasts';

import { onSignOut } from '../session/onSignOut';
import type { OrderSummary } from './NormalizeOrders';
import { cancellationRequested, isClosed, meansCancelled, meansCancelling } from './statusLabels';

/** What is known of an order that a customer waits for. */
type Outlook =
  /** No cancellation was requested, or the shop has refused it. */
  | 'comes'
  /** When the platform has accepted the customer's request to cancel it, in milliseconds. */
  | number
  /** The order's own state also says that its cancellation was requested. */
  | 'noted'
  /** It was cancelled, and the customer was told. */
  | 'cancelled';

interface Known {
  /** By the orders' ids. */
  orders: Record<string, Outlook> | null;
}

const nothingKnown: Known = { orders: null };
const kept = persistedValue<Known>('cancellations-storage', 'orders');

/**
 * The orders that a customer waits for, as far as the app knows them. It is stored, so that a customer who closes the
 * app before their order is cancelled, or before the shop refuses to cancel it, is told when they come back.
 */
const useKnown = create<Known>()(
  persist(() => nothingKnown, {
    ...kept,
    // An order can be noted before the stored ones have been read.
    merge: (stored, { orders }) => ({
      orders: { ...orders, ...kept.merge!(stored, nothingKnown).orders },
    }),
  }),
);
// Stores those together.
useKnown.persist.onFinishHydration(() => useKnown.setState({}));
onSignOut(() => useKnown.setState(nothingKnown));

/** The ids of the orders whose cancellation was requested and isn't decided yet. */
export const useWishes = (): string[] =>
  Object.entries(useKnown((known) => known.orders) ?? {}).flatMap(([orderId, outlook]) =>
    typeof outlook === 'number' || outlook === 'noted' ? orderId : [],
  );

/** The order, shown as one whose cancellation was requested: its own state may not say so yet. */
export const asCancelling = <Order extends { status?: string }>(order?: Order) =>
  order && { ...order, status: cancellationRequested };

const outlookOf = (orderId: string) => useKnown.getState().orders?.[orderId];

function note(orderId: string, outlook?: Outlook): void {
  if (outlookOf(orderId) === outlook) return;
  const { [orderId]: _, ...others } = useKnown.getState().orders ?? {};
  useKnown.setState({ orders: outlook ? { ...others, [orderId]: outlook } : others });
}

/** The customer waits for an order from now on: they are told when it is cancelled. */
export const awaitOrder = (orderId: string): void => note(orderId, outlookOf(orderId) ?? 'comes');

/** Notes that the platform has accepted a request to cancel; it may be a while until the order's state says so. */
export function awaitDecision(orderId: string): void {
  if ((outlookOf(orderId) ?? 'comes') === 'comes') note(orderId, Date.now());
}

/** Whether the customer was told that an order was cancelled. The platform may go on listing it as open for a while. */
export const wasCancelled = (orderId: string): boolean => outlookOf(orderId) === 'cancelled';

/** Tells the customer that an order was cancelled, once, and only if they were waiting for it. */
function hearCancelled(orderId: string): void {
  const inProgress = stateMachines.getData('cartManager')?.context.ordersStatuses?.isInProgress;
  const isFollowed = !!inProgress?.some((order) => order.orderId === orderId);
  if (isFollowed) stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
  // Once it is invoiced the platform counts an order as over, though the courier may still be bringing it.
  const isAwaited = isFollowed || !!outlookOf(orderId);
  if (!isAwaited || wasCancelled(orderId)) return;
  note(orderId, 'cancelled');
  // A queued toast, because several orders may be cancelled at once.
  showQueuedToast({
    type: 'add',
    text2: `Pedido Cancelado: #${orderId}`,
    topOffset: SafeAreaService.getTopOffset(),
    visibilityTime: 5000,
  });
}

/** After so many milliseconds an order's state says that its cancellation was requested, or no longer does. */
const untilNoted = 15 * 60_000;

/** Whether the shop must have refused to cancel an order while nobody read it. */
const isRefused = (outlook: Outlook | undefined, status: string): boolean =>
  typeof outlook === 'number' &&
  (status.startsWith('invoice') || Date.now() - outlook > untilNoted);

/**
 * Is called before an order is read. Gives a function that takes the status that was read, and tells the customer
 * whether the order was cancelled or the shop has refused to.
 */
export function listenForDecision(orderId: string): (status?: string) => void {
  const outlook = outlookOf(orderId);
  return (status) => {
    if (meansCancelled(status)) hearCancelled(orderId);
    // What is known has changed since this reading began, so its status may be older.
    else if (!status || wasCancelled(orderId) || outlookOf(orderId) !== outlook) return;
    else if (meansCancelling(status)) note(orderId, 'noted');
    else if (outlook === 'noted' || isRefused(outlook, status)) {
      note(orderId, 'comes');
      explain('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
    }
  };
}

/**
 * Takes the platform's list of orders. It may be older than the orders' own states, so it never ends a request to
 * cancel unless the order was cancelled.
 */
export function hearOfOrders(orders: Pick<OrderSummary, 'id' | 'status'>[]): void {
  for (const { id, status } of orders) {
    if (meansCancelled(status)) hearCancelled(id);
    else if (!isClosed(status)) awaitOrder(id);
    else if (outlookOf(id) === 'comes') note(id);
  }
}
