const placeholders = {
  firstName: 'Nombre',
  lastName: 'Apellido',
  document: 'Documento',
  typeDocument: 'CC',
  homePhone: 'Telefóno',
};

type CustomerUpdate = typeof placeholders;

/** A change of a customer's record, with a placeholder for each field that it doesn't fill. */
export const NormalizeCustomerUpdate = (update: Partial<CustomerUpdate>): [CustomerUpdate] => [
  {
    firstName: update.firstName || placeholders.firstName,
    lastName: update.lastName || placeholders.lastName,
    document: update.document || placeholders.document,
    typeDocument: update.typeDocument || placeholders.typeDocument,
    homePhone: update.homePhone || placeholders.homePhone,
  },
];
