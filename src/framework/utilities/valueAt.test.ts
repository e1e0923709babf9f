import { valueAt } from './valueAt';

const data = {
  profile: { email: 'ana@example.com', customFields: [{ value: 'CC' }], phone: null },
  spacing: [0, 4, 8],
  'vtex.com': { id: 1 },
};

test.each([
  ['profile.email', 'ana@example.com'],
  ['profile.customFields[0].value', 'CC'],
  ['spacing[2]', 8],
  [['spacing', 2], 8],
  [['vtex.com', 'id'], 1],
  ['profile.phone', null],
  ['profile.phone.prefix', undefined],
  ['profile.email.length', undefined],
  ['profile.customFields[1].value', undefined],
  ['profile.constructor', undefined],
  ['profile.', undefined],
  ['', undefined],
  [[], undefined],
])('finds at %j: %j', (path, value) => {
  expect(valueAt(data, path)).toBe(value);
});

test('a path may start in a list, and absent data has no values', () => {
  expect(valueAt([{ id: 7 }], '[0].id')).toBe(7);
  expect(valueAt(undefined, 'id')).toBeUndefined();
});
