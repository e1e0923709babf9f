/** The steppers that change how much of a product the cart holds. */
export const cartControls = { 'styles.default-list-mode': {} };
