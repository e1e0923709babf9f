/** The code of a type of document, which is all that the chain's own services know: "CC" for "(CC)Cédula de ciudadanía". */
export const documentCode = (type: unknown): string =>
  String(type ?? '').replace(/^\((\w+)\).*/, '$1');
