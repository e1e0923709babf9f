/** A clock that waits. Somebody may want to speed it up, such as a test. */
export interface Clock {
  setTimeout(work: () => void, ms: number): unknown;
  clearTimeout(timer: unknown): void;
}

export const clock: Clock = {
  setTimeout: (work, ms) => setTimeout(work, ms),
  clearTimeout: (timer) => clearTimeout(timer as number),
};

/**
 * How many milliseconds ago something was on this phone. Its clock may have been turned back since then: nobody knows
 * how long it has been, and it counts as long ago. Where that would do harm, as with work that isn't to be done twice,
 * times are compared by hand.
 */
export function since(moment: number): number {
  const age = Date.now() - moment;
  return age >= 0 ? age : Infinity;
}
