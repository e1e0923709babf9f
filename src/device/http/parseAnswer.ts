/**
 * An answer's JSON. Services say null of what they lack, and of what they can't tell just now; here that is left out,
 * so that everybody reads it like any other missing value.
 */
export const parseAnswer = (text: string): any => withoutNulls(JSON.parse(text));

function withoutNulls(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  const known: Record<string, unknown> = {};
  for (const [name, part] of Object.entries(value)) {
    if (part !== null) known[name] = withoutNulls(part);
  }
  return known;
}
