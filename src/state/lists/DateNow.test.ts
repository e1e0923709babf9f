import { DateNow } from './DateNow';

test('days and months have two digits', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59) });
  expect(DateNow()).toBe('05/03/2024');
  jest.setSystemTime(new Date(2024, 11, 31));
  expect(DateNow()).toBe('31/12/2024');
});
