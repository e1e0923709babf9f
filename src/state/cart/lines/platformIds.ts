import { updateUniqueIdMapping } from '../rules/updateUniqueIdMapping';
import type { CartItem, CartLines } from '../types';

/** By `uniqueId`. */
export type SentChanges = ReadonlyMap<string, CartItem>;

/**
 * The platform's ids of the lines that had others on the device. New lines of one SKU, such as the warranty of
 * two products, got theirs in the order in which they were sent.
 */
export function platformIds(
  platform: CartItem[],
  { items, queuedItems }: CartLines,
  sent: SentChanges,
): Map<string, string> {
  const additions = [...sent.values()].filter(({ quantity }) => quantity > 0);
  return updateUniqueIdMapping([...additions, ...items, ...queuedItems], platform);
}
