/** A secret that can be told from another one, and not used. */
export const mask = (value = ''): string =>
  value.length > 4 ? '*'.repeat(value.length - 4) + value.slice(-4) : '*'.repeat(value.length);
