import type { Order } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';
import { nowIn, progressOf } from './followOrder';

/** An order that has left the shop can't be called back. */
export const canCancel = (order: Order, store: Store): boolean =>
  !order.canceled && progressOf(order, store).begun < 2;

export function cancelOrder(order: Order, store: Store): void {
  if (!canCancel(order, store)) throw new Refusal(409, 'El pedido ya no se puede cancelar');
  order.canceled = nowIn(store);
}
