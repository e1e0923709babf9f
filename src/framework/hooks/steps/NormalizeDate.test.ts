import { NormalizeDate } from './NormalizeDate';

const midnightInBogota = '2026-10-21T05:00:00.000Z';

test.each([
  [new Date('2026-10-21T00:00:00-05:00'), midnightInBogota],
  [Date.UTC(2026, 9, 21, 5), midnightInBogota],
  ['2026-10-21T00:00:00-05:00', midnightInBogota],
  ['1990-05-12', '1990-05-12T00:00:00.000Z'],
])('%p is written %s', (value, written) => {
  expect(NormalizeDate(value)).toBe(written);
});

test.each(['birthDate', '12/05/1990', '', '2026-13-40', NaN, null, undefined, true])(
  '%p is no date',
  (value) => {
    expect(() => NormalizeDate(value as string)).toThrow();
  },
);
