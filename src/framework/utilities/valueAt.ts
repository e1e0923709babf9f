/**
 * The value at a path such as "profile.customFields[0].value", or at a list of keys. Undefined when a
 * step is missing; what records inherit doesn't count.
 */
export function valueAt(data: unknown, path: string | (string | number)[]): any {
  const keys = typeof path === 'string' ? splitPath(path) : path;
  if (keys.length === 0) return undefined;
  let value: any = data;
  for (const key of keys) {
    if (typeof value !== 'object' || value === null || !Object.hasOwn(value, key)) return undefined;
    value = value[key];
  }
  return value;
}

function splitPath(path: string): string[] {
  return path
    .replace(/\[(\d+)\]/g, (_, index, position) => (position === 0 ? index : `.${index}`))
    .split('.');
}
