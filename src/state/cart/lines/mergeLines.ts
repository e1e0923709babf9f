import type { CartItem, CartLines } from '../types';
import type { SentChanges } from './platformIds';
import { renameLine } from './renameLine';
import { splitWarranties } from './splitWarranties';

/**
 * The cart as the customer should see it: the platform's lines, with the changes that it doesn't know
 * yet laid over them. Of what was `sent`, a line comes back as it was when its removal has failed. `ids`
 * maps the ids that lines had on the device to those that they have now.
 */
export function mergeLines(
  platform: CartItem[],
  { items, queuedItems }: CartLines,
  sent: SentChanges = new Map(),
): CartLines & { ids: Map<string, string> } {
  const { lines, ids } = splitWarranties(platform, { items, queuedItems }, sent);
  const renamed = (line: CartItem) => renameLine(line, ids);

  const previous = new Map(
    [...sent.values(), ...items].map(renamed).map((line) => [line.uniqueId, line]),
  );
  const merged = new Map(
    lines.map((line) => [line.uniqueId, carryOver(line, previous.get(line.uniqueId))]),
  );
  const waiting = queuedItems.map(renamed);
  for (const change of waiting) {
    const { uniqueId, quantity } = change;
    if (quantity > 0) {
      const line = merged.get(uniqueId) ?? previous.get(uniqueId) ?? change;
      merged.set(uniqueId, { ...line, quantity });
    } else merged.delete(uniqueId);
  }
  return { items: shareHighestLimit([...merged.values()]), queuedItems: waiting, ids };
}

/** A line of the platform with what only the device knows of it. */
function carryOver(line: CartItem, previous: CartItem | undefined): CartItem {
  if (!previous) return line;
  // Answers to changes lack `priceDefinition`. With the former one an unchanged line isn't drawn again.
  const { priceDefinition = previous.priceDefinition } = line;
  const pum = costsTheSame(line, previous) ? previous.pum : undefined;
  return { ...previous, ...line, priceDefinition, pum };
}

/** Whether a unit has kept its price. An offer for several units changes `unitPrice` alone. */
function costsTheSame(line: CartItem, { unitPrice, basePrice, price }: CartItem): boolean {
  const before = [unitPrice ?? Math.round((price?.value ?? 0) * 100), basePrice];
  return before.includes(line.unitPrice) || before.includes(line.basePrice);
}

/** All lines of a SKU take the highest limit that one of them names. */
function shareHighestLimit(lines: CartItem[]): CartItem[] {
  const highest = new Map<string, number>();
  for (const { id, maximum_units_to_sell: text = '' } of lines) {
    const limit = parseInt(text, 10);
    if (limit > (highest.get(id) ?? -Infinity)) highest.set(id, limit);
  }
  return lines.map((line) =>
    highest.has(line.id) ? { ...line, maximum_units_to_sell: String(highest.get(line.id)) } : line,
  );
}
