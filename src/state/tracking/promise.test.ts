import { readTime } from '../orders/times';
import {
  calculateRemainingTime,
  calculateTimeRemaining,
  isToday,
  secondsLeft,
  writeSeconds,
} from './promise';

jest.useFakeTimers();

// Five past seven in the evening in Colombia, where UTC has begun the next day.
const now = '2026-03-04T00:05:30Z';

test.each([
  ['2026-03-04T00:00:00Z', '9:30'],
  ['2026-03-03T23:55:00.1234567+00:00', '4:30'],
  ['2026-03-03T23:50:30Z', '0:00'],
  ['2026-03-03T00:05:30Z', '0:00'],
  [undefined, '0:00'],
  ['hoy', '0:00'],
])('of the promise for an order paid at %s, %s is left', (paid, left) => {
  jest.setSystemTime(new Date(now));
  expect(writeSeconds(secondsLeft(readTime(paid)))).toBe(left);
});

test.each([
  ['12:10 a.m', [0, 15], '10:00'],
  ['12:10 p.m', [12, 15], '10:00'],
  ['1:10 p.m', [12, 10], '75:00'],
  ['10:05 a.m', [10, 20], '0:00'],
])('for an order of %s, at %j on the phone’s clock %s is left', (hour, [hours, minutes], left) => {
  jest.setSystemTime(new Date(2026, 2, 4, hours, minutes));
  expect(calculateRemainingTime(hour)).toBe(left);
});

test.each([
  ['2026-03-04T23:59:59Z', true],
  ['2026-03-03T19:05:00-05:00', true],
  ['2026-03-03T18:59:00-05:00', false],
  [undefined, false],
])('%s counts as today: %s', (time, expected) => {
  jest.setSystemTime(new Date(now));
  expect(isToday(time)).toBe(expected);
});

test.each([
  ['2025-03-03T09:59:30', 15],
  ['2025-03-03T09:57:00', 12],
  ['2025-03-03T09:40:00', 0],
  ['2025-03-03T10:02:00', 17],
  ['', NaN],
])('at ten, an order that was begun at %s is promised in %d minutes', (start, minutes) => {
  jest.setSystemTime(new Date('2025-03-03T10:00:00'));
  expect(calculateTimeRemaining(start)).toBe(minutes);
});
