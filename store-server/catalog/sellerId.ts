/** The chain sells nearly everything itself, in both stores. */
export const sellerId = '1';
