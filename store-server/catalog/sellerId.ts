/** The id of the chain as a seller: it sells nearly everything itself, in both stores. */
export const sellerId = '1';
