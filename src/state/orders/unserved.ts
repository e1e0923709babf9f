import { lineOf } from '../cart/productLine';
import { useCartStore } from '../cart/useCartStore';
import type { OrderItem } from './types';

/** What of an order has come into the cart as one of these SKUs, but without a service such as its installation. */
export function unserved(ordered: OrderItem[], skus: string[]): OrderItem[] {
  const { items } = useCartStore.getState();
  return ordered.filter(
    ({ id, services }) =>
      services?.length && skus.includes(id) && !lineOf(id, items)?.selectedOffering,
  );
}
