import type { CartItem } from '../types';

/** A line under its new id. A warranty also names the line that it covers by its new one. */
export function renameLine(line: CartItem, ids: ReadonlyMap<string, string>): CartItem {
  const idNow = (id: string) => ids.get(id) ?? id;
  return {
    ...line,
    uniqueId: idNow(line.uniqueId),
    parentItemId: line.parentItemId && idNow(line.parentItemId),
  };
}
