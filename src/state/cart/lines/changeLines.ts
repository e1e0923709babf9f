import type { CartItem, CartLines } from '../types';

/**
 * The cart after these changes, and the queue with them. A line that is there already takes the quantity and
 * keeps the rest; 0 units remove it. In the queue a line has one change, the last.
 */
export function changeLines({ items, queuedItems }: CartLines, changes: CartItem[]): CartLines {
  const byId = new Map(changes.map((change) => [change.uniqueId, change]));
  const added = new Map(byId);
  const lines = items.map((line) => {
    const change = byId.get(line.uniqueId);
    if (!change) return line;
    added.delete(line.uniqueId);
    return { ...line, quantity: change.quantity, isFractional: change.isFractional };
  });
  return {
    items: [...lines, ...added.values()].filter(({ quantity }) => quantity > 0),
    queuedItems: [
      ...new Map([...queuedItems, ...changes].map((change) => [change.uniqueId, change])).values(),
    ],
  };
}
