import type { CartItem, CartLines } from '../types';

/**
 * The cart after these changes, and the queue with them. A line that is there already takes the quantity and
 * keeps the rest; 0 units remove it. In the queue a line has one change, the last.
 */
export function changeLines({ items, queuedItems }: CartLines, changes: CartItem[]): CartLines {
  const lines = [...items];
  const queue = [...queuedItems];
  for (const change of changes) {
    const { uniqueId, quantity, isFractional } = change;
    const isSame = (line: CartItem) => line.uniqueId === uniqueId;
    const index = lines.findIndex(isSame);
    if (index < 0) lines.push(change);
    else lines[index] = { ...lines[index]!, quantity, isFractional };
    const place = queue.findIndex(isSame);
    queue.splice(place < 0 ? queue.length : place, 1, change);
  }
  return { items: lines.filter(({ quantity }) => quantity > 0), queuedItems: queue };
}
