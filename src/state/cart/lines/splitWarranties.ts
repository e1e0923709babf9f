import { generateId } from '../rules/generateId';
import type { CartItem, CartLines } from '../types';
import { platformIds, type SentChanges } from './platformIds';
import { renameLine } from './renameLine';
import { coveredBy } from './warrantiesOf';

/**
 * The platform's lines as the device has them: warranties of one SKU are a single line there, and here one for
 * each product that they cover. `ids` tells what the ids that lines had on the device have become.
 */
export function splitWarranties(
  platform: CartItem[],
  { items, queuedItems }: CartLines,
  sent: SentChanges,
): { lines: CartItem[]; ids: Map<string, string> } {
  const places = platformIds(platform, { items, queuedItems }, sent);
  const known = new Map(
    [...sent.values(), ...queuedItems, ...items].map((line) => [line.uniqueId, line]),
  );
  const isWaiting = (id: string) => queuedItems.some(({ uniqueId }) => uniqueId === id);
  const wasSent = ({ uniqueId }: CartItem) => Number(sent.has(uniqueId));
  const ids = new Map(places);

  const lines = platform.flatMap((line) => {
    const sharers = [...known.values()]
      .filter(({ uniqueId }) => (places.get(uniqueId) ?? uniqueId) === line.uniqueId)
      .sort((one, other) => wasSent(one) - wasSent(other));
    if (!sharers.some(({ isWarranty }) => isWarranty)) return [line];

    // While one of them has a change to be sent, the quantities of the device count: that change sets them all.
    const units = sharers.some(({ uniqueId }) => isWaiting(uniqueId))
      ? new Map(sharers.map(({ uniqueId, quantity }) => [uniqueId, quantity]))
      : shareOut(line.quantity, sharers, platform, places);
    const shares = [...units].filter(([id, quantity]) => quantity > 0 || isWaiting(id));
    // The first new one takes the platform's id; the others keep their own.
    const isNamed = sharers.some(({ uniqueId }) => uniqueId === line.uniqueId);
    const [first] = (!isNamed && shares.find(([id]) => id.startsWith('temp-'))) || [];
    for (const { uniqueId } of sharers) ids.delete(uniqueId);
    return shares.map(([id, quantity]) => {
      const ownId = isWaiting(id) ? id : id.replace('temp-', '');
      const uniqueId = id === first ? line.uniqueId : ownId;
      ids.set(id, uniqueId);
      const value = (line.price!.value * quantity) / line.quantity;
      return { ...line, uniqueId, quantity, price: { ...line.price, value } };
    });
  });
  return { lines, ids };
}

/**
 * Shares out the units of a platform's line, to each line on it as many as the customer wants. When there are too few,
 * warranties come first whose products the platform has, and those changed last get less. Surplus units are of a
 * removal that failed, or were bought elsewhere.
 */
function shareOut(
  total: number,
  /** Those changed last at the end. */
  sharers: CartItem[],
  platform: CartItem[],
  places: ReadonlyMap<string, string>,
): Map<string, number> {
  const units = new Map<string, number>();
  let left = total;
  const give = (id: string, wanted: number) => {
    const had = units.get(id) ?? 0;
    const more = Math.min(left, Math.max(0, wanted - had));
    units.set(id, had + more);
    left -= more;
  };

  const warranties = sharers.filter(({ isWarranty }) => isWarranty);
  const others = sharers.find(({ isWarranty }) => !isWarranty);
  const covered = (warranty: CartItem) =>
    coveredBy(renameLine(warranty, places), platform)?.quantity ?? 0;
  const wanted = sharers.reduce((sum, { quantity }) => sum + quantity, 0);
  if (others) give(others.uniqueId, others.quantity);
  if (total !== wanted) {
    for (const line of warranties) give(line.uniqueId, Math.min(line.quantity, covered(line)));
  }
  if (total > wanted) {
    for (const line of [...warranties].reverse()) give(line.uniqueId, covered(line));
  }
  for (const { uniqueId, quantity } of warranties) give(uniqueId, quantity);
  give(others?.uniqueId ?? generateId(), Infinity);
  return units;
}
