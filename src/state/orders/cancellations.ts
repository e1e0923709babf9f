import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { stateMachines } from '@/framework/machines/stateMachines';
import { persistedValue } from '@/framework/storage/persistedValue';
import { explain, tell } from '@/framework/toasts/topToasts';

import { onSignOut } from '../session/onSignOut';
import { cancellationRequested, meansCancelled } from './statusLabels';

/** The platform has said yes to a customer's wish, or the order itself says too that it is noted. */
type Wish = 'taken' | 'noted';

interface Known {
  /** By the orders' ids. */
  wishes: Record<string, Wish> | null;
}

const nothingKnown: Known = { wishes: null };

/**
 * Orders that are to be cancelled, as long as that isn't decided. Whoever picks one may refuse: then it comes all the
 * same, and its customer has to hear of it, be it in the next run of the app.
 */
const useKnown = create<Known>()(
  persist(() => nothingKnown, persistedValue('cancellations-storage', 'wishes')),
);
onSignOut(() => useKnown.setState(nothingKnown));

const none = {};
export const useWishes = (): Record<string, Wish> => useKnown().wishes ?? none;

/** The order with the state of one that is to be cancelled, which it may not tell itself yet. */
export const asCancelling = <Order extends { status?: string }>(order?: Order) =>
  order && { ...order, status: cancellationRequested };

const wishFor = (orderId: string) => useKnown.getState().wishes?.[orderId];

function note(orderId: string, wish?: Wish): void {
  if (wishFor(orderId) === wish) return;
  const { [orderId]: _, ...others } = useKnown.getState().wishes ?? {};
  useKnown.setState({ wishes: wish ? { ...others, [orderId]: wish } : others });
}

/** Notes that the platform has taken a wish to cancel; it may be a while until the order says so. */
export const awaitDecision = (orderId: string): void => note(orderId, wishFor(orderId) ?? 'taken');

/**
 * Begins before an order is read. Gives a function that takes the status that was read, and tells the customer what was
 * decided.
 */
export function listenForDecision(orderId: string): (status?: string) => void {
  const wish = wishFor(orderId);
  return (status) => {
    const isCancelled = meansCancelled(status);
    if (isCancelled)
      stateMachines.send('cartManager', 'REMOVE_USER_ORDER_IN_PROGRESS', { orderId });
    // Somebody else has heard something newer meanwhile.
    if (!status || wishFor(orderId) !== wish) return;
    if (status === cancellationRequested) note(orderId, 'noted');
    else if (wish && isCancelled) {
      note(orderId);
      tell('Pedido Cancelado');
    } else if (wish === 'noted' || (wish && status.startsWith('invoice'))) {
      note(orderId);
      explain('La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
    }
  };
}
