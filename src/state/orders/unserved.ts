import { lineOf } from '../cart/productLine';
import { useCartStore } from '../cart/useCartStore';
import type { OrderItem } from './types';

/** The products that were bought with a service, such as their installation, and are in the cart without it now. */
export function unserved(ordered: OrderItem[], skus: string[]): OrderItem[] {
  const { items } = useCartStore.getState();
  return ordered.filter(
    ({ id, services }) =>
      services?.length && skus.includes(id) && !lineOf(id, items)?.selectedOffering,
  );
}
