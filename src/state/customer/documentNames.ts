/** The chain's names for types of documents, by their codes. They may break before their last letter. */
export const documentNames: Readonly<Record<string, string>> = {
  CC: '(CC)Cédula de ciudadaní\u00ada',
  CE: '(CE)Cédula de extranjerí\u00ada',
};

export const documentOptions = Object.values(documentNames);

/** The code of a type that a customer has chosen by its name. */
export const codeOfDocument = (name: string): string =>
  Object.keys(documentNames).find((code) => documentNames[code] === name) ?? '';
