import { checkRestrictedProducts } from './checkRestrictedProducts';

const shown = (value: string) => ({ showRestriction: true, value });
const restricted = {
  liquor: shown('LICORES'),
  cigarettes: shown('Cigarrillos y Vaporizadores'),
};

test.each([
  ['a line of the platform', ['/Supermercado/', '/Supermercado/Licores/'], true],
  ['a card', ['/Supermercado/Licores/', '/Supermercado/'], true],
  ["a product's page", ['/supermercado', '/supermercado/cigarrillos-y-vaporizadores'], true],
  ['tobacco by its name', ['/Supermercado/Cigarrillos y Vaporizadores/Tabaco/'], true],
  ['a name that only begins so', ['/Supermercado/Licores sin alcohol/'], false],
  ['rice', ['/Supermercado/', '/Supermercado/Despensa/'], false],
  ['a line without categories', undefined, false],
])('%s', (_, categories, expected) => {
  expect(checkRestrictedProducts([{}, { categories }], restricted)).toBe(expected);
});

test('names are compared without accents, and a category that is switched off restricts nothing', () => {
  const wines = [{ categories: ['/supermercado/vinos-y-champana'] }];
  const liquor = shown('Vinos y Champaña');
  expect(checkRestrictedProducts(wines, { ...restricted, liquor })).toBe(true);
  const isOff = { ...liquor, showRestriction: false };
  expect(checkRestrictedProducts(wines, { ...restricted, liquor: isOff })).toBe(false);
});
