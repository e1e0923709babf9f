import { localDay } from '@/framework/utilities/localDay';

/** "12/05/1990". Not by the system: before 1970 its clocks can differ from the script engine's by an hour, and so a day. */
export const writtenDay = (day: Date): string => localDay(day).split('-').reverse().join('/');

/** The same day of an earlier year; 29 February gives the 28th where there is none. */
export function yearsBefore(date: Date, years: number): Date {
  const year = date.getFullYear() - years;
  const lastOfMonth = new Date(year, date.getMonth() + 1, 0).getDate();
  return new Date(year, date.getMonth(), Math.min(date.getDate(), lastOfMonth));
}

/**
 * The day that a form's value stands for; nothing for one that is no date. Profiles write a birth date as
 * "1990-05-12" or at midnight in London: it is the day as written, which no time zone shifts.
 */
export function readDay(value: unknown): Date | undefined {
  const written = typeof value === 'string' && /^(\d{4})-(\d{2})-(\d{2})/.exec(value);
  const day = written
    ? new Date(Number(written[1]), Number(written[2]) - 1, Number(written[3]))
    : value instanceof Date || typeof value === 'number'
      ? new Date(value)
      : undefined;
  return day && !isNaN(day.getTime()) ? day : undefined;
}
