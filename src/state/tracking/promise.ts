import { readTime } from '../orders/times';

/** The express store promises an order within so many minutes. */
const promisedMinutes = 15;

/** The whole minutes left for an order that was begun at this time; NaN for a text that isn't a time. */
export function calculateTimeRemaining(start: string): number {
  const elapsed = Math.floor((Date.now() - (readTime(start)?.getTime() ?? NaN)) / 60_000);
  return Math.max(0, promisedMinutes - elapsed);
}

/** The seconds that are left for an order that was paid at this time. */
export function secondsLeft(paid?: Date): number {
  if (!paid) return 0;
  const left = paid.getTime() + promisedMinutes * 60_000 - Date.now();
  return Math.max(0, Math.floor(left / 1000));
}

/** Seconds as a clock shows them, such as "9:05". */
export const writeSeconds = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** What is left for an order that was paid today at this hour of the device's clock, such as "2:05 p.m". */
export function calculateRemainingTime(hour: string): string {
  const [clock = '', half] = hour.split(' ');
  const [hours = 0, minutes = 0] = clock.split(':').map(Number);
  const shift = half === 'p.m' && hours !== 12 ? 12 : half === 'a.m' && hours === 12 ? -12 : 0;
  const paid = new Date();
  paid.setHours(hours + shift, minutes, 0, 0);
  return writeSeconds(secondsLeft(paid));
}

/** Whether a time has today's date, both in UTC. */
export const isToday = (time?: string): boolean =>
  readTime(time)?.toISOString().slice(0, 10) === new Date().toISOString().slice(0, 10);
