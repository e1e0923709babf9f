import type { OrderItem } from './types';

/** What an order and a cart need to know of each other's lines. */
export interface CartLine {
  /** The SKU. */
  id: string;
  quantity: number;
  uniqueId: string;
  isGift?: boolean;
}
type OrderLine = Pick<OrderItem, 'id' | 'quantity'>;

/**
 * Tells the lines of an order that a cart has already, with the units of both together, from those that it lacks. An
 * order can have a SKU on several lines, as when only some of its units were cheaper; here it is on one.
 */
export function updateQuantitiesAndFindMissing<Line extends OrderLine>(
  cartLines: CartLine[] | undefined = [],
  orderLines: Line[],
) {
  const updatedProducts: (Line & { uniqueId: string })[] = [];
  const missingProducts: Line[] = [];
  // A gift can have the SKU of what was bought.
  const bought = cartLines.filter(({ isGift }) => !isGift);
  const inCart = new Map([...bought].reverse().map((line) => [line.id, line]));

  const ordered = new Map<string, Line>();
  for (const line of orderLines) {
    const units = Number(ordered.get(line.id)?.quantity ?? 0) + Number(line.quantity);
    ordered.set(line.id, { ...line, ...ordered.get(line.id), quantity: units });
  }
  for (const line of ordered.values()) {
    const known = inCart.get(line.id);
    if (!known) missingProducts.push(line);
    else {
      const quantity = line.quantity + Number(known.quantity);
      updatedProducts.push({ ...line, quantity, uniqueId: known.uniqueId });
    }
  }
  return { updatedProducts, missingProducts };
}
