interface LineName {
  /** The SKU. */
  id: string;
  uniqueId: string;
  isWarranty?: boolean;
  isGift?: boolean;
}

/**
 * Which line of the platform each line of the device is on, by `uniqueId`. Lines that have the platform's id already
 * are left out; the others take the lines that are left, SKU by SKU and in order. Warranties for which none is left
 * share the first: the platform puts those of all products on one line. Gifts are never matched.
 */
export function updateUniqueIdMapping(
  localLines: LineName[],
  serverLines: LineName[],
): Map<string, string> {
  const known = new Set(serverLines.map(({ uniqueId }) => uniqueId));
  const taken = new Set(localLines.map(({ uniqueId }) => uniqueId));
  const shared = new Set(localLines.filter((line) => line.isWarranty).map(({ id }) => id));
  const mapping = new Map<string, string>();
  for (const { id, uniqueId, isGift } of localLines) {
    if (isGift || known.has(uniqueId) || mapping.has(uniqueId)) continue;
    const ofSku = serverLines.filter((line) => line.id === id && !line.isGift);
    const line =
      ofSku.find((line) => !taken.has(line.uniqueId)) ?? (shared.has(id) ? ofSku[0] : undefined);
    if (!line) continue;
    taken.add(line.uniqueId);
    mapping.set(uniqueId, line.uniqueId);
  }
  return mapping;
}
