import { getFormattedLocalDate } from '@/framework/utilities/getFormattedLocalDate';
import { withoutAccents } from '@/framework/utilities/withoutAccents';

import type { CartProduct } from '../types';
import { loadAuthenticationXstate } from './loadAuthenticationXstate';

/** Parts of the names of categories that aren't for everybody, in small letters without accents. */
const restrictions = [
  {
    minimumAge: 18,
    parts: ['licor', 'bebidas alcoholicas', 'cigarrillos', 'tabaco', 'vaporizador'],
  },
  { minimumAge: 14, parts: ['energizantes', 'energy drink'] },
];

/**
 * Whether the customer is old enough for a product. Without a birth date they count as old enough: the checkout asks
 * for the age.
 */
export async function isAllowedByAge({ categories }: CartProduct): Promise<boolean> {
  // Products that were added on their own page have the slugs of their categories, with hyphens.
  const names = withoutAccents(String(categories ?? '')).replaceAll('-', ' ');
  // The strictest comes first.
  const restriction = restrictions.find(({ parts }) => parts.some((part) => names.includes(part)));
  if (!restriction) return true;
  const snapshot = await loadAuthenticationXstate();
  const user = snapshot?.context.user as { birthDate?: string } | null | undefined;
  const age = user?.birthDate ? ageOf(user.birthDate) : NaN;
  return isNaN(age) || age >= restriction.minimumAge;
}

/** Full years since a date; NaN for a text that is none. */
const ageOf = (birthDate: string): number =>
  Math.floor((dayNumber(getFormattedLocalDate()) - dayNumber(birthDate)) / 10_000);

/** 20261021 for "2026-10-21T00:00:00Z" or "2026/10/21": the day as it is written, which no time zone shifts. */
const dayNumber = (date: string) => Number(date.slice(0, 10).replace(/[-/]/g, ''));
