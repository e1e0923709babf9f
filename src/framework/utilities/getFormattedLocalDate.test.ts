import { getFormattedLocalDate } from './getFormattedLocalDate';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [300, '-05:00'],
  [0, '+00:00'],
  [-330, '+05:30'],
  [210, '-03:30'],
])('%i minutes behind UTC are written %s', (behind, offset) => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 7, 8, 9) });
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(behind);
  expect(getFormattedLocalDate()).toBe(`2026-01-05T07:08:09${offset}`);
});
