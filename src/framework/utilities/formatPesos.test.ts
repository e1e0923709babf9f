import { formatPesos } from './formatPesos';

test.each([
  [950, '$ 950'],
  [998.999, '$ 999'],
  [12500, '$ 12.500'],
  [4599900, '$ 4.599.900'],
])('%d pesos are written as %s', (amount, text) => {
  expect(formatPesos(amount)).toBe(text);
});
