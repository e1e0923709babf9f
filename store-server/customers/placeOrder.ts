import { soldBy } from '../cart/soldBy';
import type { Cart } from '../cart/types';
import { unitsToBuy } from '../cart/unitsToBuy';
import { Refusal } from '../http/Refusal';
import type { Store } from '../openStore';
import type { Order } from './types';

/**
 * Buys what a cart holds. The goods go to its address, or else to the customer's first. The order keeps the
 * cart; nobody else can read or change it from now on.
 */
export function placeOrder(
  store: Store,
  cart: Cart,
  { email, customer }: Pick<Order, 'email' | 'customer'>,
): Order {
  const address = cart.addresses[0] ?? customer?.addresses[0];
  if (!address) throw new Refusal(400, 'The order has no address to go to');
  if (!cart.lines.length) throw new Refusal(400, 'The cart is empty');

  const { shelf } = store.assortments[cart.salesChannel];
  const goods = cart.lines.map(({ seller, sku, quantity }) => ({
    item: soldBy(seller, sku, shelf)!,
    quantity,
  }));
  const lacking = goods.find(({ item, quantity }) => quantity > unitsToBuy(item));
  if (lacking) throw new Refusal(409, `There is too little of ${lacking.item.product.name}`);
  for (const { item, quantity } of goods) item.sku.offer.stock -= quantity;

  const sequence = 500_001 + store.orders.length;
  const group = `1400000${sequence}`;
  const id = `${group}-01`;
  const order = { group, id, sequence, email, customer, cart, address, date: new Date() };
  store.orders.push(order);
  store.carts.delete(cart.id);
  return order;
}
