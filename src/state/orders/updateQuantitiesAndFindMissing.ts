import { joinSkus } from '../cart/lines/joinSkus';
import type { OrderItem } from './types';

/** What is compared of a cart's line with those of an order. */
export interface CartLine {
  /** The SKU. */
  id: string;
  quantity: number;
  uniqueId: string;
  isGift?: boolean;
}
type OrderLine = Pick<OrderItem, 'id' | 'quantity'>;

/**
 * Splits an order's lines into those that the cart has already, with the units of both together, and those that it
 * lacks. An order can have the same SKU on several lines, for example at different prices; they are joined.
 */
export function updateQuantitiesAndFindMissing<Line extends OrderLine>(
  cartLines: CartLine[] | undefined = [],
  orderLines: Line[],
) {
  const updatedProducts: (Line & { uniqueId: string })[] = [];
  const missingProducts: Line[] = [];
  // A gift in the cart can have the same SKU as a product that was ordered.
  const bought = cartLines.filter(({ isGift }) => !isGift);
  const inCart = new Map([...bought].reverse().map((line) => [line.id, line]));

  for (const line of joinSkus(orderLines)) {
    const known = inCart.get(line.id);
    if (!known) missingProducts.push(line);
    else {
      const quantity = line.quantity + Number(known.quantity);
      updatedProducts.push({ ...line, quantity, uniqueId: known.uniqueId });
    }
  }
  return { updatedProducts, missingProducts };
}
