/*
 * Runs the address check over a table of texts, each with the verdict it must get.
 */
import { isEmailAddress } from './isEmailAddress';

// `a.example.co` fails for its one-letter label, `1234` for its fourth digit.
test.each([
  ['ana@example.co', true],
  ['Ana.Ruiz_2-b@Correo.Norvanta.CO', true],
  ['ana@ab.cd.ef', true],
  ['ana@[192.168.0.1]', true],
  ['ana@[1234.1.1.1]', false],
  ['ana@a.example.co', false],
  ['ana@example.c', false],
  ['ana@example.c0', false],
  ['ana+1@example.co', false],
  ['añez@example.co', false],
  ['ana@example', false],
  ['ana example@example.co', false],
  ['', false],
])('%s', (text, isOne) => {
  expect(isEmailAddress(text)).toBe(isOne);
});
