import { mask } from './mask';

test.each([
  [undefined, ''],
  ['abcd', '****'],
  ['abcde', '*bcde'],
  [`${'x'.repeat(196)}last`, `${'*'.repeat(196)}last`],
])('%s is shown as %s', (value, shown) => expect(mask(value)).toBe(shown));
