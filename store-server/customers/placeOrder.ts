import { newId } from '../cart/newId';
import { soldBy } from '../cart/soldBy';
import type { Address, Cart, Line } from '../cart/types';
import { nowIn } from '../courier/followOrder';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';
import { changeProfile } from './changeProfile';
import { findObstacle } from './findObstacle';
import { cardName } from './payments';
import { splitBySeller } from './splitBySeller';
import type { Customer, Order, Payment } from './types';

type Purchase = Pick<Order, 'email' | 'customer' | 'payment'> & {
  /** The number of a purchase that had one before it was paid. */
  group?: string;
  /** Now, unless it was earlier. */
  date?: Date;
};

/** The number of a purchase to come. */
export const nextGroup = (store: Store): string => `1400000${500_001 + store.purchases++}`;

/** Where a cart's goods go: to its own address, or else to the customer's first. */
export const addressOf = (cart: Cart, customer?: Customer): Address | undefined =>
  cart.addresses[0] ?? customer?.addresses[0];

/** Buys what a cart holds: one order from each seller. Nobody else can read or change the cart from now on. */
export function placeOrder(store: Store, cart: Cart, purchase: Purchase): [Order, ...Order[]] {
  const address = addressOf(cart, purchase.customer);
  const obstacle = findObstacle(store, cart, address);
  if (obstacle || !address) throw new Refusal(409, obstacle!);

  const { shelf } = store.assortments[cart.salesChannel];
  const offerOf = ({ seller, sku }: Line) => soldBy(seller, sku, shelf)!.sku.offer;
  // A gift that has sold out isn't sent.
  const lines = cart.lines.filter((line) => !line.isGift || offerOf(line).stock > 0);
  for (const line of lines) offerOf(line).stock -= line.quantity;

  const orders = bookOrders(store, { ...cart, lines }, { ...purchase, address });
  keepCard(purchase);
  // The profile takes over how the cart names the type of the customer's document.
  const documentType = cart.buyer?.documentType;
  if (purchase.customer && documentType) changeProfile(purchase.customer, { documentType });
  store.carts.delete(cart.id);
  return orders;
}

/** Writes down what was bought, whether or not the store still has it. */
export function bookOrders(
  store: Store,
  cart: Cart,
  purchase: Purchase & Pick<Order, 'address'> & Partial<Order>,
): [Order, ...Order[]] {
  const { group = nextGroup(store), ...facts } = purchase;
  const orders = splitBySeller(cart, store).map(({ seller, lines }, index): Order => ({
    id: `${group}-${String(index + 1).padStart(2, '0')}`,
    origin: cart.salesChannel === '5' ? 'Vrumo Norvanta' : 'App Norvanta',
    date: nowIn(store),
    ...facts,
    group,
    sequence: 500_001 + store.orders.length + index,
    seller,
    cart: { ...cart, lines },
    key: newId(),
  }));
  store.orders.push(...orders);
  return orders as [Order, ...Order[]];
}

/** Customers find the cards that they have paid with among theirs. */
function keepCard({ customer, payment }: Purchase): void {
  if (!customer || !payment?.lastDigits) return;
  const isSame = (known: Payment) => cardName(known) === cardName(payment);
  if (!customer.cards.some(isSame)) customer.cards.push(payment);
}
