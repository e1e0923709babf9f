/** A point as a pair of numbers, longitude first. An unknown one is an empty list. */
export const pointOf = (point?: number[] | string | null): number[] =>
  typeof point === 'string' ? point.split(',').filter(Boolean).map(Number) : (point ?? []);
