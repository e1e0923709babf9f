import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { onChangeElsewhere } from '@/device/storage/otherTabs';
import { stateMachines } from '@/framework/machines/stateMachines';
import { persistedValue } from '@/framework/storage/persistedValue';
import { SafeAreaService } from '@/framework/toasts/SafeAreaService';
import { showQueuedToast } from '@/framework/toasts/showQueuedToast';
import { explain } from '@/framework/toasts/topToasts';

import { onSignOut } from '../session/onSignOut';
import type { OrderSummary } from './NormalizeOrders';
import { cancellationRequested, isClosed, meansCancelled } from './statusLabels';

/** What a customer who waits for an order has to expect. */
type Outlook =
  /** It comes, as far as anybody has said. */
  | 'comes'
  /** The platform has said yes to their wish to cancel it. */
  | 'taken'
  /** The order itself says too that it is to be cancelled. */
  | 'noted'
  /** It was cancelled, and they were told. */
  | 'cancelled';

interface Known {
  /** By the orders' ids. Older versions of the app have stored the wishes to cancel alone. */
  wishes: Record<string, Outlook> | null;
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
  Object.entries(useKnown().wishes ?? {}).flatMap(([orderId, outlook]) =>
    outlook === 'taken' || outlook === 'noted' ? orderId : [],
  );

/** The order with the state of one that is to be cancelled, which it may not tell itself yet. */
export const asCancelling = <Order extends { status?: string }>(order?: Order) =>
  order && { ...order, status: cancellationRequested };

const outlookOf = (orderId: string) => useKnown.getState().wishes?.[orderId];

function note(orderId: string, outlook?: Outlook): void {
  if (outlookOf(orderId) === outlook) return;
  const { [orderId]: _, ...others } = useKnown.getState().wishes ?? {};
  useKnown.setState({ wishes: outlook ? { ...others, [orderId]: outlook } : others });
}

// What one tab has told isn't told again in the next.
onChangeElsewhere('cancellations-storage', (now) => {
  const { wishes }: Known = now ? JSON.parse(now).state : nothingKnown;
  for (const [orderId, outlook] of Object.entries(wishes ?? {})) {
    if (outlook === 'cancelled') note(orderId, outlook);
  }
});

/** The customer waits for an order from now on: they are told when it is cancelled. */
export const awaitOrder = (orderId: string): void => note(orderId, outlookOf(orderId) ?? 'comes');

/** Notes that the platform has taken a wish to cancel; it may be a while until the order says so. */
export function awaitDecision(orderId: string): void {
  if ((outlookOf(orderId) ?? 'comes') === 'comes') note(orderId, 'taken');
}

/** Whether the customer was told that an order was cancelled. The platform may go on listing it as open for a while. */
export const wasCancelled = (orderId: string): boolean => outlookOf(orderId) === 'cancelled';

/** An order that nobody here waits for was cancelled before, and its customer knows. */
function hearCancelled(orderId: string): void {
  const outlook = outlookOf(orderId);
  if (!outlook || outlook === 'cancelled') return;
  note(orderId, 'cancelled');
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
  const outlook = outlookOf(orderId);
  return (status) => {
    if (meansCancelled(status)) hearCancelled(orderId);
    // Somebody else has heard something newer meanwhile.
    else if (!status || wasCancelled(orderId) || outlookOf(orderId) !== outlook) return;
    else if (status === cancellationRequested) note(orderId, 'noted');
    else if (outlook === 'noted' || (outlook === 'taken' && status.startsWith('invoice'))) {
      note(orderId, 'comes');
      explain('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
    }
  };
}

/** Takes the platform's list of orders. It may lag behind the orders themselves, which tell what became of a wish. */
export function hearOfOrders(orders: Pick<OrderSummary, 'id' | 'status'>[]): void {
  for (const { id, status } of orders) {
    if (meansCancelled(status)) hearCancelled(id);
    else if (!isClosed(status)) awaitOrder(id);
    else if (outlookOf(id) === 'comes') note(id);
  }
}
