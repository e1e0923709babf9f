import { parseGeoCoordinates } from './parseGeoCoordinates';

test.each([
  ['-74.05, 4.65', [-74.05, 4.65]],
  ['-74,,x', [-74, 0]],
  ['', null],
  [[], null],
  [undefined, null],
])('the coordinates %j', (stored, numbers) => {
  expect(parseGeoCoordinates(stored)).toEqual(numbers);
});
