type JsonRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Records join, at any depth; everything else is replaced. */
export const layOver = (over: JsonRecord, under: JsonRecord): JsonRecord => ({
  ...under,
  ...Object.fromEntries(
    Object.entries(over).map(([name, value]) => {
      const below = under[name];
      return [name, isRecord(value) && isRecord(below) ? layOver(value, below) : value];
    }),
  ),
});
