import { makeid } from './makeid';

test('gives letters and digits, as many as asked for', () => {
  expect(makeid(400)).toMatch(/^[A-Za-z0-9]{400}$/);
  expect(makeid(0)).toBe('');
  expect(makeid(-1)).toBe('');
  expect(makeid(8)).not.toBe(makeid(8));
});
