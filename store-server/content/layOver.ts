type JsonRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays one value over another: records join, at any depth, and everything else is replaced. */
export const layOver = (over: JsonRecord, under: JsonRecord): JsonRecord => ({
  ...under,
  ...Object.fromEntries(
    Object.entries(over).map(([name, value]) => {
      const below = under[name];
      return [name, isRecord(value) && isRecord(below) ? layOver(value, below) : value];
    }),
  ),
});
