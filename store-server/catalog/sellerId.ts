/** The chain sells everything itself, in both stores. */
export const sellerId = '1';
