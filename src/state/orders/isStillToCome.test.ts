import { isStillToCome } from './isStillToCome';

test.each([
  ['invoiced', 3, true],
  ['invoiced', 4, false],
  ['invoiced', undefined, false],
  ['handling', undefined, true],
  ['handling', 6, false],
  ['canceled', 2, false],
])('%s, and %s at the chain: %s', (status, statusId, expected) => {
  expect(isStillToCome(status, statusId)).toBe(expected);
});
