import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { stateMachines } from '@/framework/machines/stateMachines';
import { persistedValue } from '@/framework/storage/persistedValue';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { showQueuedToast } from '@/framework/toasts/showQueuedToast';
import { explain } from '@/framework/toasts/topToasts';

import { onSignOut } from '../session/onSignOut';
import type { OrderSummary } from './NormalizeOrders';
import { cancellationRequested, isClosed, meansCancelled } from './statusLabels';

/** What is known of a customer's wish to cancel an order that they wait for. */
type Wish =
  /** None that was taken. The order may be cancelled all the same: by the shop, or by a wish without an answer. */
  | 'none'
  /** The platform has said yes to it. */
  | 'taken'
  /** The order itself says too that there is one. */
  | 'noted'
  /** The order was cancelled, and the customer was told. */
  | 'done';

interface Known {
  /** By the orders' ids. */
  wishes: Record<string, Wish> | null;
}

const nothingKnown: Known = { wishes: null };

/**
 * The orders that a customer waits for, as far as the app has heard of them. Whoever picks one may refuse to stop, and
 * the shop may cancel another: the customer has to hear of it, be it in the next run of the app.
 */
const useKnown = create<Known>()(
  persist(() => nothingKnown, persistedValue('cancellations-storage', 'wishes')),
);
onSignOut(() => useKnown.setState(nothingKnown));

/** The ids of the orders that are to be cancelled, as long as that isn't decided. */
export const useWishes = (): string[] =>
  Object.entries(useKnown().wishes ?? {}).flatMap(([orderId, wish]) =>
    wish === 'taken' || wish === 'noted' ? orderId : [],
  );

/** The order with the state of one that is to be cancelled, which it may not tell itself yet. */
export const asCancelling = <Order extends { status?: string }>(order?: Order) =>
  order && { ...order, status: cancellationRequested };

const wishFor = (orderId: string) => useKnown.getState().wishes?.[orderId];

function note(orderId: string, wish?: Wish): void {
  if (wishFor(orderId) === wish) return;
  const { [orderId]: _, ...others } = useKnown.getState().wishes ?? {};
  useKnown.setState({ wishes: wish ? { ...others, [orderId]: wish } : others });
}

/** The customer waits for an order from now on: they are told when it is cancelled. */
export const awaitOrder = (orderId: string): void => note(orderId, wishFor(orderId) ?? 'none');

/** Notes that the platform has taken a wish to cancel; it may be a while until the order says so. */
export function awaitDecision(orderId: string): void {
  if ((wishFor(orderId) ?? 'none') === 'none') note(orderId, 'taken');
}

/** An order that nobody here waits for was cancelled before, and its customer knows. */
function hearCancelled(orderId: string): void {
  const wish = wishFor(orderId);
  if (!wish || wish === 'done') return;
  note(orderId, 'done');
  stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
  // Several may be cancelled at once.
  showQueuedToast({
    type: 'add',
    text2: `Pedido Cancelado: #${orderId}`,
    topOffset: SafeAreaService.getTopOffset(),
    visibilityTime: 5000,
  });
}

/**
 * Begins before an order is read. Gives a function that takes the status that was read, and tells the customer what was
 * decided.
 */
export function listenForDecision(orderId: string): (status?: string) => void {
  const wish = wishFor(orderId);
  return (status) => {
    if (meansCancelled(status)) hearCancelled(orderId);
    // Somebody else has heard something newer meanwhile.
    else if (!status || wishFor(orderId) !== wish) return;
    else if (status === cancellationRequested) note(orderId, 'noted');
    else if (wish === 'noted' || (wish === 'taken' && status.startsWith('invoice'))) {
      note(orderId, 'none');
      explain('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
    }
  };
}

/** Takes the platform's list of orders. It may lag behind the orders themselves, which tell what became of a wish. */
export function hearOfOrders(orders: Pick<OrderSummary, 'id' | 'status'>[]): void {
  for (const { id, status } of orders) {
    if (meansCancelled(status)) hearCancelled(id);
    else if (!isClosed(status)) awaitOrder(id);
    else if (wishFor(id) === 'none') note(id);
  }
}
