import { needsAge } from './needsAge';

const rum = { categories: ['/Supermercado/Licores/'] };
const liquor = { showRestriction: true, value: 'Licores' };
const cigarettes = { showRestriction: true, value: 'Cigarrillos' };

test.each([
  ['whose screen restricts both kinds', { liquor, cigarettes }, true],
  [
    'whose screen restricts one kind',
    { liquor, cigarettes: { ...cigarettes, showRestriction: false } },
    false,
  ],
  ['whose screen names no restrictions', undefined, false],
])('who buys rum in a cart %s', (_, restrictedCategories, isAsked) => {
  expect(needsAge([rum], { restrictedCategories })).toBe(isAsked);
  expect(needsAge([rum], undefined)).toBe(false);
});
