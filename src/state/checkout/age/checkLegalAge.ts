/** In milliseconds, with 365.25 days. */
const year = 31_557_600_000;

/** Whether somebody with this birth date is an adult. */
export const checkLegalAge = (birthDate: Date): boolean =>
  (Date.now() - birthDate.getTime()) / year >= 18;
