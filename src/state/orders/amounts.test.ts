import { formattedNumber, priceOfCents } from './amounts';

test.each([
  [99999, '$\u00a0999'],
  [123456700, '$\u00a01.234.567'],
  [-15050, '-$\u00a0150'],
  [-50, '$\u00a00'],
  [undefined, ''],
])('%d cents cost %s', (cents, text) => {
  expect(priceOfCents(cents)).toBe(text);
});

test.each([
  [1290000, '12.900'],
  [1290050, '12.900,5'],
  [-150000, '-1.500'],
])('%d cents are %s', (cents, text) => {
  expect(formattedNumber(cents)).toBe(text);
});
