/** "BARRIO LA ÁVILA" becomes "Barrio La ávila": only letters without an accent become capitals. */
export const capitalizeAddress = (text?: string): string | undefined =>
  text?.toLowerCase().replace(/(^|[\s.])[a-z]/g, (start) => start.toUpperCase());
