import { formatNumber } from './formatNumber';

test.each([
  [0, 2, '0'],
  [2.456, 2, '2,46'],
  [12345.5, 2, '12.345,5'],
  [999.999, 2, '1.000'],
  [1234567.8914, 3, '1.234.567,891'],
  [-1234.5, 1, '-1.234,5'],
])('%d with at most %d decimals is %s', (value, mostDecimals, text) => {
  expect(formatNumber(value, mostDecimals)).toBe(text);
});
