/** A point, longitude first, as text: "-74.08,4.6". An unknown one, whose list is empty, has none. */
export default function arrayToStringGeo(coordinates?: number[] | null): string | undefined {
  return coordinates?.join() || undefined;
}
