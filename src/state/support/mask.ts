/** Shows only the last characters of a secret: it can be told from another one, but not used. */
export const mask = (value = ''): string =>
  value.length > 4 ? '*'.repeat(value.length - 4) + value.slice(-4) : '*'.repeat(value.length);
