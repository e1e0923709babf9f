/** Milliseconds with a fraction, from a clock that never jumps. */
export const preciseNow = (): number => performance.now();
