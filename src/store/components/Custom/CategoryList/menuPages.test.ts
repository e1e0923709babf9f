import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';

import { type MenuPage, nextPage, recommenderFilter, topPage } from './menuPages';

const entry = (name: string, fields: Partial<MegaMenuEntry> = {}): MegaMenuEntry => ({
  name,
  type: 'categories',
  status: true,
  ...fields,
});
const names = ({ values }: MenuPage) => values.map(({ name }) => name);

const menu = {
  departments: [
    entry('Hogar', { status: false, children: [entry('Retirado')] }),
    entry('Moda', {
      children: [
        entry('Accesorios', { index: '1.1', children: [entry('Gorras')] }),
        entry('Medias', { children: [entry('Cortas')] }),
      ],
    }),
    entry('Hogar', {
      children: [
        entry('Accesorios', {
          index: '2.1',
          levelType: 'listshowcase',
          children: [entry('Velas')],
        }),
        entry('Oculta', { status: false, children: [entry('Nada')] }),
        { name: 'Sin estado' } as MegaMenuEntry,
        entry('Medias', { children: [entry('Para muebles')] }),
      ],
    }),
    entry('Vacío'),
  ],
};
const top = topPage(menu);

test('begins with the departments that are shown', () => {
  expect(names(top)).toEqual(['Moda', 'Hogar', 'Vacío']);
  expect(topPage(undefined).values).toEqual([]);
});

test.each([
  ['its categories', entry('Hogar'), 'Categorías', ['Accesorios', 'Medias']],
  ['nothing', entry('Vacío'), 'Categorías', []],
  [
    'shelves',
    entry('Moda', { typeAdd: 'subcategories' }),
    'SubCategorias',
    ['Accesorios', 'Medias'],
  ],
  [
    'shelves',
    entry('Moda', { levelType: 'listshowcase' }),
    'SubCategorias',
    ['Accesorios', 'Medias'],
  ],
])('a department opens %s', (_, department, section, values) => {
  const page = nextPage(menu, top, department);
  expect([page.section, names(page)]).toEqual([section, values]);
});

test.each([
  ['1.1', 'Accesorios', ['Gorras']],
  ['2.1', 'Accesorios', ['Velas']],
  ['3.1', 'Accesorios', []],
  // Without an index the first category of that name counts, even from another department.
  [undefined, 'Medias', ['Cortas']],
  [undefined, 'Oculta', []],
])('the category %s "%s" opens its shelves', (index, name, values) => {
  const categories = nextPage(menu, top, entry('Hogar'));
  const page = nextPage(menu, categories, entry(name, { index }));
  expect([page.section, names(page)]).toEqual(['SubCategorias', values]);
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
