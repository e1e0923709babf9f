import { withoutAccents } from '@/framework/utilities/withoutAccents';

import type { dataCountry } from './dataCountry';

/** The code of a municipality, however its name is written; null when the department has none of that name. */
export function findDaneByCity(
  department: string,
  city: string,
  table: typeof dataCountry,
): string | null {
  const codes = findByName(department, table);
  return (codes && findByName(city, codes)) ?? null;
}

const plain = (name: string) => withoutAccents(name).trim();

const findByName = <Value>(name: string, table: Readonly<Record<string, Value>>) =>
  Object.entries(table).find(([known]) => plain(known) === plain(name))?.[1];
