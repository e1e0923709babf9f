import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';

import { listOf, type MenuPage, nextPage, recommenderFilter, topPage } from './menuPages';

const entry = (name: string, fields: Partial<MegaMenuEntry> = {}): MegaMenuEntry => ({
  name,
  type: 'categories',
  status: true,
  ...fields,
});
const names = ({ values }: MenuPage) => values.map(({ name }) => name);

const fashion = entry('Moda', { children: [entry('Medias', { children: [entry('Cortas')] })] });
const household = entry('Hogar', {
  children: [
    entry('Velas', { levelType: 'listshowcase', children: [entry('Aromáticas')] }),
    entry('Oculta', { status: false, children: [entry('Nada')] }),
    { name: 'Sin estado' } as MegaMenuEntry,
    entry('Medias', { children: [entry('Para muebles')] }),
  ],
});
const empty = entry('Vacío');
const top = topPage({
  departments: [entry('Retirado', { status: false }), fashion, household, empty],
});

test('begins with the departments that are shown', () => {
  expect(names(top)).toEqual(['Moda', 'Hogar', 'Vacío']);
  expect(topPage(undefined).values).toEqual([]);
});

test.each([
  ['its categories', household, 'Categorías', ['Velas', 'Medias']],
  ['nothing', empty, 'Categorías', []],
  ['shelves', { ...fashion, typeAdd: 'subcategories' as const }, 'SubCategorias', ['Medias']],
  ['shelves', { ...fashion, levelType: 'listshowcase' as const }, 'SubCategorias', ['Medias']],
])('a department opens %s', (_, department, section, values) => {
  const page = nextPage(top, department);
  expect([page.section, names(page)]).toEqual([section, values]);
});

test.each([
  ['Velas', ['Aromáticas']],
  // Another department has a category of that name.
  ['Medias', ['Para muebles']],
])('the category "%s" opens its own shelves', (name, values) => {
  const categories = nextPage(top, household);
  const page = nextPage(
    categories,
    categories.values.find((one) => one.name === name)!,
  );
  expect([page.section, names(page)]).toEqual(['SubCategorias', values]);
});

test.each<[Partial<MegaMenuEntry>, string]>([
  [{ path: 'plp-search/moda', collection: '7' }, 'plp-search/moda'],
  [{ path: ' ', collection: '7', department: 'moda' }, 'plp-search/moda?collection=7'],
  [{ department: 'moda', category: 'mujer', subCategory: '' }, 'plp-search/moda/mujer'],
  [{}, 'plp-search/?term=Ropa%20c%C3%B3moda'],
])('the list of an entry with %j is "%s"', (fields, path) => {
  expect(listOf(entry('Ropa cómoda', fields))).toBe(path);
});

test('recommends by what the first shelf holds, as deep as the customer went', () => {
  const slugs = { department: 'dermo', category: 'licores', subCategory: 'te-frio' };
  const page: MenuPage = { ...top, section: 'SubCategorias', values: [entry('', slugs)] };
  const names = { department: 'Medicamentos', category: 'Licores' };
  expect(recommenderFilter(page)).toEqual({
    filterLevel: 'L2',
    ...names,
    subCategory: 'Not Available',
  });
  expect(recommenderFilter({ ...page, lastName: 'Hogar' })).toEqual({
    filterLevel: 'L3',
    ...names,
    subCategory: 'Té Frío',
  });
});
