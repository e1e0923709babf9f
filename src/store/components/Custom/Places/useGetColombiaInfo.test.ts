/*
 * Checks that the hook ignores case and accents, and answers with an empty list and no code where
 * a name is unknown.
 */
import { renderHook } from '@testing-library/react-native';

import { useGetColombiaInfo } from './useGetColombiaInfo';

// Medellín lies in another department, so the third row keeps its 42 cities and lacks only the
// code; a leading blank is enough to miss Antioquia.
test.each([
  ['BOGOTA, D.C.', 'bogotá, d.c.', 1, '11001'],
  ['Valle del Cauca', 'CALI', 42, '76001'],
  ['Valle del Cauca', 'Medellín', 42, undefined],
  [' Antioquia', 'Medellín', 0, undefined],
  ['', '', 0, undefined],
])('%s, %s', (department, city, count, postalCode) => {
  const { cities, ...info } = renderHook(() => useGetColombiaInfo({ department, city })).result
    .current;
  expect(cities).toHaveLength(count);
  expect(info.postalCode).toBe(postalCode);
});
