const months = 'jan feb mar apr may jun jul aug sep oct nov dec'.split(' ');

/**
 * The time that a cookie's expiry names, NaN for none. `Date.parse` promises neither the older forms that
 * servers still write, such as "Wed, 21-Oct-26 07:28:00 GMT", nor a fraction of two digits.
 */
export function cookieDate(text = ''): number {
  if (/^\d{4}-/.test(text)) return Date.parse(text.replace(/\.\d+/, ''));
  const [, day, month, year, hours, minutes, seconds] =
    /(\d{1,2})[ -]([a-z]{3})[ -](\d{2,4}) (\d{2}):(\d{2}):(\d{2})/i.exec(text) ?? [];
  if (!month || !year) return NaN;
  const century = year.length > 2 ? 0 : Number(year) < 70 ? 2000 : 1900;
  return Date.UTC(
    century + Number(year),
    months.indexOf(month.toLowerCase()),
    Number(day),
    Number(hours),
    Number(minutes),
    Number(seconds),
  );
}
