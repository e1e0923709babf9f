/** So many letters must be typed before the search suggests anything: fewer find nothing of use. */
export const fewestLetters = 3;
