import arrayToStringGeo from './arrayToStringGeo';
import { pointOf } from './pointOf';

test.each([
  [[-74.08, 4.6], '-74.08,4.6'],
  [[], undefined],
  [null, undefined],
])('the point %j is written as %j, and read again', (point, text) => {
  expect(arrayToStringGeo(point)).toBe(text);
  expect(pointOf(text)).toEqual(point ?? []);
});
