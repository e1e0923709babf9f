/** The form for an address, and the lists that it chooses places from. */
export const addressForm = { 'styles.default-register-address': {} };
