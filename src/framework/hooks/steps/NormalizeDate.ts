/** Other forms, such as "12/05/1990", mean another day on another engine. */
const isoDate = /^\d{4}-\d{2}-\d{2}(T|$)/;

/** A date, a time in milliseconds or an ISO 8601 text as an ISO 8601 text in UTC. */
export function NormalizeDate(value: Date | number | string): string {
  const isDate =
    value instanceof Date ||
    typeof value === 'number' ||
    (typeof value === 'string' && isoDate.test(value));
  if (!isDate) throw new TypeError('Not a date');
  return new Date(value).toISOString();
}
