import { checkLegalAge } from './checkLegalAge';

const day = 86_400_000;

test.each([
  ['18 years of 365.25 days ago', 18 * 365.25 * day, true],
  ['a moment later', 18 * 365.25 * day - 1, false],
  ['tomorrow', -day, false],
  ['on no real day', NaN, false],
])('born %s', (_, ago, isAdult) => {
  jest.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000);
  expect(checkLegalAge(new Date(1_800_000_000_000 - ago))).toBe(isAdult);
});
