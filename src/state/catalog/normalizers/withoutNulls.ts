/**
 * The platform says null of what a product lacks, and of what it can't tell just now. Here that is left out, so that
 * the rest can be shown.
 */
export function withoutNulls<Value>(value: Value): Value {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    return value.filter((entry) => entry !== null).map(withoutNulls) as Value;
  }
  const known: Record<string, unknown> = {};
  for (const [name, part] of Object.entries(value)) {
    if (part !== null) known[name] = withoutNulls(part);
  }
  return known as Value;
}
