/** The customer's addresses, and what is asked and said about them. */
export const addressBook = {
  'styles.default-domicile': {},
  'styles.default-address-list': {},
  'styles.modal-noCoverage': {},
  'styles.modal-selectedAddress': {},
};
