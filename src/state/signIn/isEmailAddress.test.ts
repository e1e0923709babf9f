import { asEmailAddress, type EmailRule, isEmailAddress } from './isEmailAddress';

test.each<[string, ...EmailRule[]]>([
  ['ana@example.co', 'webStore', 'account', 'loyalty'],
  ['Ana.Ruiz_2-b@Correo.Norvanta.CO', 'webStore', 'account', 'loyalty'],
  ['ana@example.store', 'webStore', 'account'],
  ['ana@[192.168.0.1]', 'webStore'],
  ['ana@[1234.1.1.1]'],
  ['ana@a.example.co', 'account', 'loyalty'],
  ['ana+1%2@example.co', 'account', 'loyalty'],
  ['ana..ruiz@example.co', 'webStore', 'loyalty'],
  ['.ana@example.co', 'webStore', 'loyalty'],
  ['ana@example.c'],
  ['ana@example.c0'],
  ['añez@example.co'],
  ['ana@example'],
  ['ana example@example.co'],
  [''],
])('%s', (text, ...expected) => {
  const rules: EmailRule[] = ['webStore', 'account', 'loyalty'];
  expect(rules.filter((rule) => isEmailAddress(text, rule))).toEqual(expected);
});

test.each([
  ['Ana@Example.co ', 'ana@example.co'],
  ['ana @ example.co', 'ana@example.co'],
  // It may have been a dot: a code would go to somebody else.
  ['ana ruiz@example.co', 'ana ruiz@example.co'],
])('"%s" becomes "%s"', (typed, address) => expect(asEmailAddress(typed)).toBe(address));
