/** Visits every value of a document with the keys that lead to it, the outer ones first. */
export function walk(
  value: unknown,
  visit: (value: unknown, keys: (string | number)[]) => void,
  keys: (string | number)[] = [],
): void {
  visit(value, keys);
  if (typeof value !== 'object' || value === null) return;
  for (const [key, inner] of Object.entries(value)) {
    walk(inner, visit, [...keys, Array.isArray(value) ? Number(key) : key]);
  }
}
