import type { dataCountry } from './dataCountry';

interface City {
  department: string;
  city: string;
}

/** The municipality with that code; null when there is none. */
export function findCityByDane(code: unknown, table: typeof dataCountry): City | null {
  if (!code) return null;
  for (const [department, codes] of Object.entries(table)) {
    const found = Object.entries(codes).find(([, known]) => known === code);
    if (found) return { department, city: found[0] };
  }
  return null;
}
