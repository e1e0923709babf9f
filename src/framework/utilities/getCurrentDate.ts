const fiveHours = 5 * 60 * 60 * 1000;

/** Milliseconds since 1970 on the Colombian clock, which sign-in expiries are kept on. */
export const getCurrentDate = (): number => Date.now() - fiveHours;
