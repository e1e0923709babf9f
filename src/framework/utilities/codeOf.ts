/** A value as it stands in a script, whatever its texts hold: nothing in them can run. */
export const codeOf = (value: unknown): string =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
