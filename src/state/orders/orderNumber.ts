/** The number that an order was asked for by. A link can say anything in its place, which nobody may read in the app. */
export const orderNumber = (given: unknown): string =>
  typeof given === 'string' && /^[a-z\d-]+$/i.test(given) ? given : '';
