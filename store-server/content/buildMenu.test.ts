/*
 * Checks the menu against the product search for both stores: each entry's path is turned back
 * into category facets, and the search must find something for them.
 */
import { buildCatalog } from '../catalog/buildCatalog';
import { categoryPath, searchProducts } from '../platform/searchProducts';
import { buildMenu } from './buildMenu';

interface Entry {
  name: string;
  path?: string;
  image?: string;
  children?: Entry[];
}

test.each([
  ['main', 'products'],
  ['express', 'expressProducts'],
] as const)('every entry of the %s store leads to goods that it sells', (_, sold) => {
  const { departments: all, [sold]: products } = buildCatalog(1);
  const isEmpty = ({ path }: Entry) => {
    // The first segment is the fixed "plp-search"; only the slugs after it name categories.
    const [, ...slugs] = path!.split('/');
    return searchProducts(products, { selectedFacets: categoryPath(slugs) }).length === 0;
  };
  const { departments } = buildMenu(all, products, (name) => name);
  const below = ({ children = [] }: Entry): Entry[] =>
    children.flatMap((one) => [one, ...below(one)]);

  // Looked at separately, because below leaves out the entry it starts from.
  expect(departments.filter((department) => below(department).length === 0)).toEqual([]);
  const entries = (departments as Entry[]).flatMap(below);
  expect(entries.map(({ name }) => name)).toEqual(
    expect.arrayContaining(['Despensa', 'Granos', 'Dermocosméticos', 'Novelas']),
  );
  expect(entries.filter(isEmpty)).toEqual([]);
});
