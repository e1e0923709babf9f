import type { CartItem, CartLines } from '../types';
import { renameLine } from './renameLine';

/**
 * The lines of a cart that is gone, as additions to the next one, and what their ids have become. Gifts come
 * from the platform.
 */
export function linesForNewCart(items: CartItem[]): CartLines & { ids: Map<string, string> } {
  const own = items.filter(({ isGift }) => !isGift);
  const ids = new Map(
    own
      .filter(({ uniqueId }) => !uniqueId.startsWith('temp-'))
      .map(({ uniqueId }) => [uniqueId, `temp-${uniqueId}`]),
  );
  // A service can only be chosen for a line that the platform has.
  const lines = own.map((line) => ({ ...renameLine(line, ids), selectedOffering: undefined }));
  return { items: lines, queuedItems: lines, ids };
}
