/** The order number that a screen was opened with, or nothing if it isn't one: a link could put any text there. */
export const orderNumber = (given: unknown): string =>
  typeof given === 'string' && /^[a-z\d-]+$/i.test(given) ? given : '';
