import { returnToShelf } from '../customers/returnToShelf';
import type { Order } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';
import { nowIn, planSteps, progressOf } from './followOrder';

/** After so many milliseconds whoever picks an order hears that it was cancelled. */
const untilHeard = 60_000;

/** What became of a customer's wish to cancel an order, if they had one. */
export function cancellationOf(
  { cancellation }: Order,
  store: Store,
): 'asked' | 'accepted' | 'denied' | undefined {
  if (!cancellation) return undefined;
  if (cancellation.decided > nowIn(store)) return 'asked';
  return cancellation.isAccepted ? 'accepted' : 'denied';
}

export const isCanceled = (order: Order, store: Store): boolean =>
  cancellationOf(order, store) === 'accepted';

/** Whether an order can still be called back: not once it has left the shop. */
export const canCancel = (order: Order, store: Store): boolean =>
  !order.cancellation && progressOf(order, store).begun < 2;

/** Cancels an order that nobody has begun with, or asks the shop to stop. That may refuse, or have sent it by then. */
export function cancelOrder(order: Order, store: Store): void {
  if (!canCancel(order, store)) throw new Refusal(409, 'El pedido ya no se puede cancelar');
  const asked = nowIn(store);
  const [picking, dispatch] = planSteps(order, store);
  const isPicked = picking! <= asked;
  const decided = isPicked ? new Date(asked.getTime() + untilHeard) : asked;
  const isAccepted = decided < dispatch! && (!isPicked || store.stopsPicking);
  order.cancellation = { decided, isAccepted };
  if (isAccepted) returnToShelf(order, store);
}
