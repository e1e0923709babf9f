const behind = 5 * 3_600_000;

/** A moment as Colombia's clocks show it, in the UTC fields of a date. */
export const colombianTime = (moment: Date): Date => new Date(moment.getTime() - behind);

/** The moment at which Colombia's clocks show a time: the reverse of `colombianTime`. */
export const fromColombianTime = (shown: Date): Date => new Date(shown.getTime() + behind);

/** The beginning of a day in Colombia, so many months from the current one. Day 0 ends the month before. */
export function dayNear(now: Date, monthsAhead: number, day: number): Date {
  const shown = colombianTime(now);
  const month = shown.getUTCMonth() + monthsAhead;
  return fromColombianTime(new Date(Date.UTC(shown.getUTCFullYear(), month, day)));
}

/** A day as Colombia's calendars show it: "2026-12-24". */
export const colombianDay = (moment: Date): string =>
  colombianTime(moment).toISOString().slice(0, 10);

const months =
  'enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'.split(
    ' ',
  );

/** A day as people write it, with what stands before the year: "24 de diciembre de 2026". */
export function writtenDay(moment: Date, beforeYear = ' de '): string {
  const [year, month, date] = colombianDay(moment).split('-').map(Number);
  return `${date} de ${months[month! - 1]}${beforeYear}${year}`;
}
