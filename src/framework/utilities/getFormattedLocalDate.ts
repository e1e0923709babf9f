/** A time, by the device's clock and with its offset from UTC, such as "2026-10-21T07:28:00-05:00". */
export function getFormattedLocalDate(now = new Date()): string {
  const offset = -now.getTimezoneOffset();
  const minutes = Math.abs(offset);
  const day = [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())];
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].map(twoDigits);
  const zone = [Math.floor(minutes / 60), minutes % 60].map(twoDigits);
  return `${day.join('-')}T${time.join(':')}${offset < 0 ? '-' : '+'}${zone.join(':')}`;
}

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}
