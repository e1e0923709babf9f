import { updateUniqueIdMapping } from '../rules/updateUniqueIdMapping';
import type { CartItem, CartLines } from '../types';

/** The changes that were sent, by the `uniqueId` of their lines. */
export type SentChanges = ReadonlyMap<string, CartItem>;

/**
 * The lines of the platform that those of the device are on, where they have other ids. New lines of one SKU
 * got theirs in the order in which they were sent.
 */
export function platformIds(
  platform: CartItem[],
  { items, queuedItems }: CartLines,
  sent: SentChanges,
): Map<string, string> {
  const changes = [...sent.values()];
  const additions = changes.filter(({ quantity }) => quantity > 0);
  // One that shares its line is only known from here once it is taken out.
  const warranties = changes.filter(({ isWarranty }) => isWarranty);
  return updateUniqueIdMapping([...additions, ...items, ...queuedItems, ...warranties], platform);
}
