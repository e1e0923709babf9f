import type { StoreSetting } from './types';
import { validateActive } from './validateActive';

test.each([
  ['the main store', [true, false], false],
  ['the express store', [false, true], true],
  ['no store', [false, false], false],
  ['both stores: the last one counts', [true, true], true],
  ['unknown settings', undefined, undefined],
])('%s', (_, stores, expected) => {
  const settings = stores?.map((active) => ({ active }) as StoreSetting);
  expect(validateActive(settings)).toBe(expected);
});
