import { formattedNumber, formatPrice } from './amounts';

test.each([
  [999.99, '$\u00a0999'],
  [1234567, '$\u00a01.234.567'],
  [-150.5, '-$\u00a0150'],
  [-0.5, '$\u00a00'],
])('%d pesos are written %s', (amount, text) => {
  expect(formatPrice(amount)).toBe(text);
});

test.each([
  [1290000, '12.900'],
  [1290050, '12.900,5'],
  [-150000, '-1.500'],
])('%d cents are %s', (cents, text) => {
  expect(formattedNumber(cents)).toBe(text);
});
