/** The screen of the cart. */
export const cartPath = '/cart/customer';
