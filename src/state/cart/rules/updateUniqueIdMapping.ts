interface LineName {
  /** The SKU. */
  id: string;
  uniqueId: string;
}

/**
 * Which line of the platform each line of the device has become, by `uniqueId`. One that the platform knows
 * by its own id isn't entered; the others take the lines that are left, SKU by SKU and in order.
 */
export function updateUniqueIdMapping(
  localLines: LineName[],
  serverLines: LineName[],
): Map<string, string> {
  const known = new Set(serverLines.map(({ uniqueId }) => uniqueId));
  const taken = new Set(localLines.map(({ uniqueId }) => uniqueId));
  const mapping = new Map<string, string>();
  for (const { id, uniqueId } of localLines) {
    if (known.has(uniqueId) || mapping.has(uniqueId)) continue;
    const line = serverLines.find((line) => line.id === id && !taken.has(line.uniqueId));
    if (!line) continue;
    taken.add(line.uniqueId);
    mapping.set(uniqueId, line.uniqueId);
  }
  return mapping;
}
