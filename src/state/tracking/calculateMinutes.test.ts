import { calculateMinutes } from './calculateMinutes';

const unset = '--/--/-- - --:--:--';
const step = (start: string, end: string) => ({
  start_date: start && `2025-03-03T${start}`,
  end_date: end === unset ? unset : end && `2025-03-03T${end}`,
});

test.each([
  [[step('10:05:00', '10:13:59'), step('10:00:00', '10:05:00')], 13],
  [{ picking: step('10:00:00', '10:04:00'), delivery: step('10:04:00', unset) }, 4],
  [[step('10:00:00', ''), step('', '10:30:00')], 0],
  [[], 0],
])('%j took %d minutes', (steps, minutes) => {
  expect(calculateMinutes(steps)).toBe(minutes);
});
