/** A point, longitude first, as text: "-74.08,4.6". Nothing for an unknown one, whose list is empty. */
export default function arrayToStringGeo(coordinates?: number[] | null): string | undefined {
  return coordinates?.join() || undefined;
}
