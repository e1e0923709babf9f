import { readDay, yearsBefore } from './days';

test.each([
  [new Date(2026, 11, 23, 22, 30), new Date(2008, 11, 23)],
  [new Date(2028, 1, 29), new Date(2010, 1, 28)],
  [new Date(2026, 0, 1), new Date(2008, 0, 1)],
])('18 years before %s', (today, day) => expect(yearsBefore(today, 18)).toEqual(day));

test.each([
  ['1990-05-12', new Date(1990, 4, 12)],
  ['1990-05-12T00:00:00Z', new Date(1990, 4, 12)],
  [new Date(1990, 4, 12), new Date(1990, 4, 12)],
  ['profile.birthDate', undefined],
  [new Date(NaN), undefined],
  ['', undefined],
  [undefined, undefined],
])('the day of %s', (value, day) => expect(readDay(value)).toEqual(day));
