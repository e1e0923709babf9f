import { truncate } from './truncate';

test.each([
  ['Queso campesino', 15, 'Queso campesino'],
  ['Queso campesino', 14, 'Queso campesin...'],
  ['Queso campesino', undefined, 'Queso campesino'],
  ['Mercado 🥑🍞', 9, 'Mercado ...'],
  [undefined, 5, undefined],
])('%s at %s', (text, limit, shown) => {
  expect(truncate(text, limit)).toBe(shown);
});
