import { generateUniqueId } from './generateUniqueId';

test('starts with the time, ends with chance', () => {
  const before = Date.now();
  const [time, chance] = generateUniqueId().split('-') as [string, string];
  expect(parseInt(time, 36)).toBeGreaterThanOrEqual(before);
  expect(chance).toMatch(/^[a-z0-9]{1,5}$/);
});
