/** Of a search that is made while one types: less finds nothing of use. */
export const fewestLetters = 3;
