import type { MegaMenu, MegaMenuEntry } from '@/state/machines/cmsManager/types';

import { findNotice, findProductNotice, liquorCollections, readRestrictions } from './restrictions';

const notice = (message: string) => ({ message, showRestriction: true });
const messages = {
  energyDrinks: notice('cafeína'),
  cigarettes: notice('tabaco'),
  liquor: notice('alcohol'),
};

test.each([
  ['a liquor category', { category: 'Licores' }, 'alcohol'],
  ['a collection of liquor, with its title', { collection: '811,Ron y más' }, 'alcohol'],
  ['a collection whose number only begins like one', { collection: '8110' }, undefined],
  ['cigarettes', { category: 'Cigarrillos y Vaporizadores' }, 'tabaco'],
  ['cigarettes by their slug', { category: 'cigarrillos-y-vaporizadores' }, 'tabaco'],
  ['energy drinks', { subCategory: 'Energizantes' }, 'cafeína'],
  ['energy drinks among liquor', { category: 'licores', subCategory: 'Energizantes' }, 'cafeína'],
  ['the collection of energy drinks', { collection: '25239', category: 'licores' }, 'cafeína'],
  ['rice', { category: 'despensa' }, undefined],
  ['a search', {}, undefined],
])('%s', (_, place, expected) => {
  expect(findNotice(messages, place, ['811'], readRestrictions(place))).toBe(expected);
});

test.each([
  ['liquor by its slug', ['/supermercado', '/supermercado/licores/vinos'], 'alcohol'],
  ['liquor by its name', ['/Supermercado/Licores/Vinos/', '/Supermercado/'], 'alcohol'],
  ['cigarettes by their name', ['/Cigarrillos y Vaporizadores/'], 'tabaco'],
  ['energy drinks among liquor', ['/licores', '/Isotónicos y Energizantes/'], 'cafeína'],
  ['rice', ['/supermercado/despensa'], undefined],
  ['a product without categories', undefined, undefined],
])('on the page of a product: %s', (_, categories, expected) => {
  expect(findProductNotice(messages, categories)).toBe(expected);
});

test('a notice that is switched off leaves its place to the next', () => {
  const energyDrinks = { ...messages.energyDrinks, showRestriction: false };
  const place = { collection: '25239', category: 'licores' };
  expect(findNotice({ ...messages, energyDrinks }, place, [], {})).toBe('alcohol');
  expect(findNotice(undefined, place, [], {})).toBeUndefined();
});

test('the collections of liquor are those below its name in the menu, on all levels', () => {
  const entry = (name: string, collection?: string | number, children?: unknown) => ({
    ...{ name, collection, children },
  });
  const liquor = entry('Vinos y Licores', '2', [entry('Ron', 3), entry('Vinos')]);
  const departments = [
    entry('Mercado', '1', [liquor, entry('Arroz', '4')]),
    entry('Bebidas', undefined, [entry('Cervezas', '5'), entry('Jugos', '6')]),
    entry('Moda', undefined, 'broken'),
  ];
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const menu = { departments: departments as unknown as MegaMenuEntry[] } satisfies MegaMenu;
  expect(liquorCollections(menu)).toEqual(['2', '3', '5']);
  expect(warn).toHaveBeenCalledWith(
    '⚠️ extractCollections recibió un valor no iterable:',
    'broken',
  );
  expect(liquorCollections({})).toEqual([]);
  warn.mockRestore();
});

test.each<[fields: Partial<MegaMenuEntry>, isLiquor: boolean]>([
  [{ name: 'LICORES' }, true],
  [{ name: 'Vino tinto' }, true],
  [{ name: 'Rones' }, true],
  [{ name: 'Vodka' }, true],
  [{ name: 'Bebidas Alcohólicas' }, true],
  [{ name: 'Para la fiesta', category: 'licores' }, true],
  [{ name: 'Bebidas no alcohólicas' }, false],
  [{ name: 'Vinagres' }, false],
  [{ name: 'Copas para vino' }, false],
  [{ name: 'Licuadoras' }, false],
  [{ name: 'Whiskers' }, false],
])('the collection of %j is one of liquor: %s', (fields, isLiquor) => {
  const departments = [{ ...fields, collection: '7' } as MegaMenuEntry];
  expect(liquorCollections({ departments })).toEqual(isLiquor ? ['7'] : []);
});
