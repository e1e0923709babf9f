import { updateUniqueIdMapping } from '../rules/updateUniqueIdMapping';
import type { CartItem, CartLines } from '../types';

/** The changes that were sent, by the `uniqueId` of their lines. */
export type SentChanges = ReadonlyMap<string, CartItem>;

/**
 * Which line of the platform each line of the device is on, where their ids differ. New lines of one SKU are matched in
 * the order in which they were sent.
 */
export function platformIds(
  platform: CartItem[],
  { items, queuedItems }: CartLines,
  sent: SentChanges,
): Map<string, string> {
  const changes = [...sent.values()];
  const additions = changes.filter(({ quantity }) => quantity > 0);
  // Also the removed warranties: others may share their line.
  const warranties = changes.filter(({ isWarranty }) => isWarranty);
  return updateUniqueIdMapping([...additions, ...items, ...queuedItems, ...warranties], platform);
}
