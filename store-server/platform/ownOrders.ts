import { mustBeSignedIn } from '../customers/signedIn';
import type { Order, Origin } from '../customers/types';
import { Refusal } from '../http/Refusal';
import type { Call } from '../http/types';

/** The platform knows nothing of what was bought elsewhere, such as in a shop. */
const onPlatform: Origin[] = ['App Norvanta', 'Vrumo Norvanta', 'norvanta.example'];
export const isOnPlatform = ({ origin }: Pick<Order, 'origin'>): boolean =>
  onPlatform.includes(origin);

/** All that the signed-in customer bought from the chain, the newest last. The orders of others don't exist for them. */
export function ownPurchases(call: Call): Order[] {
  const { email } = mustBeSignedIn(call);
  return call.store.orders
    .filter((order) => order.email === email)
    .sort((one, other) => one.date.getTime() - other.date.getTime());
}

/** The customer's purchases that the platform knows of, which aren't those from shops. */
export const ownOrders = (call: Call): Order[] => ownPurchases(call).filter(isOnPlatform);

export const unknownOrder = (id: string) => new Refusal(404, `The customer has no order "${id}"`);

export const ownOrder = (call: Call, id: string): Order => find(ownOrders(call), id);
export const ownPurchase = (call: Call, id: string): Order => find(ownPurchases(call), id);

function find(orders: Order[], id: string): Order {
  const order = orders.find((known) => known.id === id);
  if (!order) throw unknownOrder(id);
  return order;
}
