import {
  dateFormat,
  formatDate,
  formatDateAndHours,
  formatEndTime,
  formatTo12HourTime,
  shortDay,
} from './times';

// Times without an offset are those of the device: these tests pass in every zone.

test.each([
  ['2023-05-10T00:30:00', 'miércoles, 10 de mayo de 2023'],
  ['2026-12-06T23:59:59.1234567', 'domingo, 6 de diciembre de 2026'],
  ['', ''],
  [null, ''],
  ['mañana', ''],
])('the day of %s is "%s"', (time, text) => {
  expect(dateFormat(time)).toBe(text);
});

test.each([
  ['2026-05-10T00:30:00', '10 may'],
  ['2026-09-03T23:59:59', '3 sept'],
  ['pronto', ''],
])('in short the day of %s is "%s"', (time, text) => {
  expect(shortDay(time)).toBe(text);
});

test.each([
  ['2024-05-10T00:30:00Z', '12:30 AM'],
  ['2024-05-10T11:59:00.0000000+00:00', '11:59 AM'],
  ['2024-05-10T12:00:00+00:00', '12:00 PM'],
  ['2024-05-10T13:05:00+00:00', '01:05 PM'],
  [undefined, ''],
])('the hour of %s is "%s"', (time, text) => {
  expect(formatDate(time)).toBe(text);
});

test.each([
  [new Date(2025, 2, 5, 0, 7), '5 de marzo 2025 | 12:07 a.m.'],
  [new Date(2025, 2, 5, 12, 0), '5 de marzo 2025 | 12:00 p.m.'],
  [new Date(2025, 2, 5, 13, 30), '5 de marzo 2025 | 1:30 p.m.'],
])('%s is written "%s"', (date, text) => {
  expect(formatDateAndHours(date)).toBe(text);
});

test.each([
  ['2024-05-10T00:05:00', '12:05 AM'],
  ['2024-05-10T13:07:00', '1:07 PM'],
])('by the device, %s is "%s"', (time, text) => {
  expect(formatEndTime(time)).toBe(text);
});

test.each([
  ['2024-05-10T19:05:00Z', '2:05 p.m'],
  ['2024-05-10T17:30:00+00:00', '12:30 p.m'],
  ['2024-05-10T05:00:00.1234567+00:00', '12:00 a.m'],
  ['2024-05-10T00:10:00+00:00', '7:10 p.m'],
  [undefined, ''],
])('in Colombia, %s is "%s"', (time, text) => {
  expect(formatTo12HourTime(time)).toBe(text);
});
