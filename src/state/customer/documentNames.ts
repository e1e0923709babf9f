/** The chain's names for types of documents, by their codes. They may break before their last letter. */
export const documentNames: Readonly<Record<string, string>> = {
  CC: '(CC)Cédula de ciudadaní\u00ada',
  CE: '(CE)Cédula de extranjerí\u00ada',
};

export const documentOptions = Object.values(documentNames);

/** The code in a type's name; empty where there is none. */
export const codeOfDocument = (name: string): string => /^\((\w+)\)/.exec(name)?.[1] ?? '';
