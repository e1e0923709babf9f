import { mustBeSignedIn } from '../customers/signedIn';
import type { Order } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';

/** What the signed-in customer bought, the newest last. The orders of others don't exist for them. */
export function ownOrders(call: Call): Order[] {
  const { email } = mustBeSignedIn(call);
  return call.store.orders.filter((order) => order.email === email);
}

export const unknownOrder = (id: string) => new Refusal(404, `The customer has no order "${id}"`);

export function ownOrder(call: Call, id: string): Order {
  const order = ownOrders(call).find((known) => known.id === id);
  if (!order) throw unknownOrder(id);
  return order;
}
