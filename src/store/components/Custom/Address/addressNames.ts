/** "BARRIO LA ÁVILA" becomes "Barrio La ávila": only letters without an accent become capitals. */
export const capitalizeAddress = (text?: string): string | undefined =>
  text?.toLowerCase().replace(/(^|[\s.])[a-z]/g, (start) => start.toUpperCase());

const patterns = [
  // Nine to eleven letters and digits, with some of each.
  /^(?=.*[a-zA-Z])(?=.*\d)[a-zA-Z0-9]{9,11}$/,
  /^[a-f0-9]{8}-?[a-f0-9]{4}-?4[a-f0-9]{3}-?[89ab][a-f0-9]{3}-?[a-f0-9]{12}$/i,
  /^[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}$/i,
  /^-?[0-9]\d*(\.\d+)?$/,
];

/** Whether an address is called by an id that the platform gave it, and not by a name. */
export const esIdAleatorio = (text = ''): boolean => patterns.some((pattern) => pattern.test(text));
