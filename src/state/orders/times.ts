import { months } from '@/framework/utilities/months';

/** The names are written out here because not every phone has the Spanish ones. */
const weekdays = ['domingo', 'lunes', 'martes', 'miércoles', 'jueves', 'viernes', 'sábado'];

/** A time of the platform; none for a text that isn't one. */
export function readTime(text?: string | null): Date | undefined {
  // Not every phone can read a time with seven digits after the seconds, as the platform writes it.
  const time = new Date(text?.replace(/\.\d+/, '') ?? '');
  return Number.isNaN(time.getTime()) ? undefined : time;
}

/** The parts of an order by when they come, whatever the order of its products. */
export const byDay = <Part extends { shippingEstimateDate?: string }>(parts: Part[] = []): Part[] =>
  [...parts].sort((one, other) =>
    (one.shippingEstimateDate ?? '').localeCompare(other.shippingEstimateDate ?? ''),
  );

/** A day written out, such as "miércoles, 10 de mayo de 2023", on the device's clock. */
export function dateFormat(time?: string | null): string {
  const date = readTime(time);
  if (!date) return '';
  const day = `${date.getDate()} de ${months[date.getMonth()]} de ${date.getFullYear()}`;
  return `${weekdays[date.getDay()]}, ${day}`;
}

/** A day in short, such as "10 may" or "3 sept", on the device's clock. */
export function shortDay(time?: string | null): string {
  const date = readTime(time);
  if (!date) return '';
  const month = months[date.getMonth()]!;
  return `${date.getDate()} ${month.slice(0, month === 'septiembre' ? 4 : 3)}`;
}

/** The hour of a delivery, such as "01:05 PM", as the platform writes it, whatever the device's zone. */
export function formatDate(time?: string | null): string {
  const date = readTime(time);
  if (!date) return '';
  const { hour, minutes, isMorning } = onTwelveHours(date.getUTCHours(), date.getUTCMinutes());
  return `${String(hour).padStart(2, '0')}:${minutes} ${isMorning ? 'AM' : 'PM'}`;
}

/** An hour on the device's clock, such as "1:05 PM". */
export function formatEndTime(time: string): string {
  const date = readTime(time);
  if (!date) return '';
  const { hour, minutes, isMorning } = onTwelveHours(date.getHours(), date.getMinutes());
  return `${hour}:${minutes} ${isMorning ? 'AM' : 'PM'}`;
}

/** How far Colombia's clock is behind UTC, all year round. */
const colombia = 5 * 60 * 60_000;

/** The hour in Colombia, such as "2:05 p.m", wherever the device is. */
export function formatTo12HourTime(time?: string | null): string {
  const date = readTime(time);
  if (!date) return '';
  const there = new Date(date.getTime() - colombia);
  const { hour, minutes, isMorning } = onTwelveHours(there.getUTCHours(), there.getUTCMinutes());
  return `${hour}:${minutes} ${isMorning ? 'a.m' : 'p.m'}`;
}

/** A day and an hour on the device's clock, such as "5 de marzo 2025 | 1:30 p.m.". */
export function formatDateAndHours(date: Date): string {
  const { hour, minutes, isMorning } = onTwelveHours(date.getHours(), date.getMinutes());
  const day = `${date.getDate()} de ${months[date.getMonth()]} ${date.getFullYear()}`;
  return `${day} | ${hour}:${minutes} ${isMorning ? 'a.m.' : 'p.m.'}`;
}

const onTwelveHours = (hours: number, minutes: number) => ({
  hour: hours % 12 || 12,
  minutes: String(minutes).padStart(2, '0'),
  isMorning: hours < 12,
});
