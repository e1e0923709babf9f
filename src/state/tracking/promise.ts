/** The express store promises an order within so many minutes. */
export const promisedMinutes = 15;

/** The whole minutes that are left of the promise; not a number for a start that is no time. */
export function calculateTimeRemaining(start: string): number {
  const elapsed = Math.floor((Date.now() - new Date(start).getTime()) / 60_000);
  return Math.max(0, promisedMinutes - elapsed);
}
