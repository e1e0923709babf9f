import { formatPesos } from './formatPesos';

test.each([
  [950, '$\u00a0950'],
  [998.999, '$\u00a0999'],
  [-12500, '-$\u00a012.500'],
  [12500, '$\u00a012.500'],
  [4599900, '$\u00a04.599.900'],
])('%d pesos are written as %s', (amount, text) => {
  expect(formatPesos(amount)).toBe(text);
});
