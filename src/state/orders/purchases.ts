import { onSignOut } from '../session/onSignOut';
import { customerRecord } from '../session/signedInUser';

interface Purchase {
  /** The cart that was paid, until the app has left it. */
  orderFormId?: string;
  /** When the checkout has confirmed it, on the phone's clock. */
  time: number;
  /** Whose it is: the platform tells of its orders only in the account with this e-mail address. */
  email?: string;
  /** The ids of its orders that the platform knows by now. */
  known: Set<string>;
}

/** The purchases of this run's checkout, by the group of their orders. */
const purchases = new Map<string, Purchase>();
onSignOut(() => purchases.clear());

const groupOf = (orderId: string) => orderId.split('-')[0]!;

/** Notes that the checkout has placed these orders with this cart. */
export const notePaidCart = (orderGroup: string, orderFormId: string): void =>
  void purchases.set(groupOf(orderGroup), {
    orderFormId,
    time: Date.now(),
    email: customerRecord()?.email,
    known: new Set(),
  });

/** Notes that the platform knows this order by now. */
export const noteKnownOrder = (orderId: string): void =>
  void purchases.get(groupOf(orderId))?.known.add(orderId);

/**
 * The purchase of this run's checkout that an order, or a group of orders, belongs to. Such an order exists, even if the
 * platform doesn't know it yet. `isOthers` if a guest has signed in since, with another e-mail address than they bought
 * with.
 */
export function findPurchase(orderId: string) {
  const purchase = purchases.get(groupOf(orderId));
  if (!purchase) return undefined;
  const { time, email, known } = purchase;
  const own = customerRecord()?.email;
  const isOthers = !!email && !!own && email.toLowerCase() !== own.toLowerCase();
  return { time, email, isOthers, isKnown: known.has(orderId) };
}

/**
 * The cart with which this run's checkout has placed an order. Only the first call gets it. Anybody can open the
 * confirmation of an order by a link: without a cart here it only shows the order.
 */
export function takePaidCart(orderGroup: string): string | undefined {
  const purchase = purchases.get(groupOf(orderGroup));
  const orderFormId = purchase?.orderFormId;
  if (purchase) delete purchase.orderFormId;
  return orderFormId;
}
