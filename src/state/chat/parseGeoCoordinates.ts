/** Longitude and latitude as numbers; the address form has them as a text, and as an empty list while it is empty. */
export function parseGeoCoordinates(stored?: string | unknown[] | null): number[] | null {
  const text = Array.isArray(stored) ? stored.join() : stored;
  if (!text) return null;
  return text
    .split(',')
    .map((piece) => Number(piece.trim()))
    .filter((number) => !Number.isNaN(number));
}
