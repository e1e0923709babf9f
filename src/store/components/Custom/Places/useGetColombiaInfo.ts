import { dataCountry } from '@/state/places/dataCountry';
import { departments } from '@/state/places/departments';
import { normalizeMunicipality } from '@/state/places/normalizeMunicipality';

interface Place {
  department?: string;
  city?: string;
}

const none: string[] = [];
const citiesOf = Object.fromEntries(
  Object.entries(dataCountry).map(([department, codes]) => [department, Object.keys(codes)]),
);

/** The departments, the municipalities of one of them, and the code of one of these. */
export function useGetColombiaInfo({ department, city }: Place) {
  const name = normalizeMunicipality(department);
  return {
    departments,
    cities: citiesOf[name] ?? none,
    postalCode: dataCountry[name]?.[normalizeMunicipality(city)],
  };
}
