/** Stands for a point without coordinates. */
const defaultPoint = [-76.1796468, 10.2223079];

/** A point, longitude first, as text: "-74.08,4.6". */
export default function arrayToStringGeo(coordinates?: number[] | null): string | undefined {
  return coordinates?.length === 0 ? defaultPoint.join() : coordinates?.join();
}
