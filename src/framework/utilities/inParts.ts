/** The entries of a list in parts of so many, of which the last can be shorter. */
export const inParts = <Entry>(list: Entry[], size: number): Entry[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, part) =>
    list.slice(part * size, (part + 1) * size),
  );
