import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import type { OpeningHours, ProductBenefit } from '../machines/cmsManager/types';

const weekdays = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

/** The phone's weekday, as content names it. */
export const getDayOfWeek = (day = new Date()) => weekdays[day.getDay()]!;

/** The benefit that tells the express store's hours: the second one, unless the content team has moved it. */
export const benefitWithHours = (benefits: ProductBenefit[] = []): ProductBenefit | undefined =>
  [benefits[1], ...benefits].find(
    (benefit) => Object.values(benefit?.dateShow ?? {}).flat().length > 0,
  );

/** The express store's hours on a day, of whose list the first ones count. */
export const hoursOn = (day: Date): Partial<OpeningHours> | undefined =>
  benefitWithHours(useCmsConfigStore.getState().context?.pdpBenefits)?.dateShow?.[
    getDayOfWeek(day)
  ]?.[0];

const minutesOf = (time = ''): number => {
  const [hours = NaN, minutes = NaN] = time.split(':').map(Number);
  return hours * 60 + minutes;
};
const minutesNow = (now: Date) => now.getHours() * 60 + now.getMinutes();

/** The end is excluded. One that is earlier than the start lies after midnight, and equal ones mean all day. */
function isWithin({ start, end }: Partial<OpeningHours>, time: Date): boolean {
  if (start === end) return true;
  const [from, to, now] = [minutesOf(start), minutesOf(end), minutesNow(time)];
  // A window without a readable start and end counts as closed.
  if (isNaN(from + to)) return false;
  return to > from ? from <= now && now < to : from <= now || now < to;
}

/** Whether the express store delivers now, by the phone's clock. Without hours for today it doesn't. */
export function isExpressOpen(now = new Date()): boolean {
  const hours = hoursOn(now);
  return !!hours && isWithin(hours, now);
}

/** When the closed express store opens next, as in "hoy a las 7:00 a. m."; nothing when that isn't known. */
export function nextOpening(now = new Date()): string | undefined {
  const today = minutesOf(hoursOn(now)?.start);
  if (minutesNow(now) < today) return `hoy ${asSpoken(today)}`;
  const tomorrow = minutesOf(hoursOn(new Date(now.getTime() + 24 * 60 * 60_000))?.start);
  return isNaN(tomorrow) ? undefined : `mañana ${asSpoken(tomorrow)}`;
}

function asSpoken(time: number): string {
  const [hour, minutes] = [Math.floor(time / 60) % 12 || 12, String(time % 60).padStart(2, '0')];
  return `${hour === 1 ? 'a la' : 'a las'} ${hour}:${minutes} ${time < 12 * 60 ? 'a. m.' : 'p. m.'}`;
}

const allDay = '24 horas';

/** Hours in few letters, as in "7am - 9pm". Those that can't be read count as all day. */
export function formatHours({ start = '', end = '' }: Partial<OpeningHours>): string {
  const hours = [start, end].map((time) => parseInt(time, 10));
  if (hours.some(isNaN) || (start === '00:00' && end === '00:00')) return allDay;
  return hours.map((hour) => `${hour % 12 || 12}${hour < 12 ? 'am' : 'pm'}`).join(' - ');
}
