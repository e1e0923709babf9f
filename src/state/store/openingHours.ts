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

/** The express store's hours on a day: the second benefit has them, and of a day's list the first ones count. */
export const hoursOn = (benefits: ProductBenefit[] | undefined, day: Date) =>
  benefits?.[1]?.dateShow?.[weekdays[day.getDay()]!]?.[0];

const minutesOf = (time: string | undefined): number => {
  const [hours = NaN, minutes = NaN] = (time ?? '').split(':').map(Number);
  return hours * 60 + minutes;
};

/** The end is excluded. One that is earlier than the start lies after midnight, and equal ones mean all day. */
export function isWithin({ start, end }: Partial<OpeningHours>, time: Date): boolean {
  if (start === end) return true;
  const [from, to, now] = [
    minutesOf(start),
    minutesOf(end),
    time.getHours() * 60 + time.getMinutes(),
  ];
  return to > from ? from <= now && now < to : from <= now || now < to;
}

/** Whether the express store delivers now, by the phone's clock. Without hours for today it doesn't. */
export function isExpressOpen(now = new Date()): boolean {
  const hours = hoursOn(useCmsConfigStore.getState().context?.pdpBenefits, now);
  return !!hours && isWithin(hours, now);
}
