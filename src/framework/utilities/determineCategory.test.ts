import { determineCategory } from './determineCategory';

test.each([
  ['/mercado', 'department'],
  ['/mercado/lacteos', 'categories'],
  ['/mercado/lacteos/quesos', 'subcategories'],
  ['/mercado/lacteos/quesos/frescos', 'department'],
  ['https://store.example/mercado', 'subcategories'],
  ['/product/queso-campesino', 'product'],
  ['/product/?collection=13361', 'collection'],
])('%s is a link to a %s', (link, category) => {
  expect(determineCategory(link)).toBe(category);
});
