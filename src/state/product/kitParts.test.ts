import { product, seller, sku } from '../catalog/catalogFixtures';
import { NormalizeProductDetail } from '../catalog/normalizers/NormalizeProductDetail';
import type { CatalogProduct, CatalogSku } from '../catalog/types';
import { kitParts } from './kitParts';

const part = (itemId: string, ...sellers: CatalogSku['sellers'] & {}) => ({
  sku: { ...sku(itemId, ...sellers), name: `Parte ${itemId}` },
});
const kit = (items: CatalogSku[], fields?: Partial<CatalogProduct>) =>
  kitParts(NormalizeProductDetail(product(items, fields))[0]!);
const whole = (itemId: string, ...kitItems: CatalogSku['kitItems'] & {}): CatalogSku => ({
  ...sku(itemId, seller()),
  kitItems,
});

test.each<[string, CatalogSku[], string[]]>([
  ['a product without parts', [whole('K')], []],
  [
    'the kit before its parts',
    [whole('K', part('A', seller()), part('B', seller()))],
    ['K', 'A', 'B'],
  ],
  [
    'a part of two sizes once',
    [whole('K', part('A', seller())), whole('L', part('A', seller()))],
    ['K', 'A', 'L'],
  ],
  ['what nobody sells', [whole('K', {}, { sku: null }, part('A'))], ['K']],
  ['what has no price', [whole('K', part('A', seller({ Price: undefined })))], ['K']],
  ['what is sold out', [whole('K', part('A', seller({ AvailableQuantity: 0 })))], ['K', 'A']],
])('%s', (_, items, ids) => {
  expect(kit(items).map(({ id }) => id)).toEqual(ids);
});

test('a part costs what the first seller asks who has it', () => {
  const sellers = [seller({ AvailableQuantity: 0 }), seller({ Price: 700 }, 'Otro')];
  const [, { price } = {}] = kit([whole('K', part('A', ...sellers))]);
  expect(price).toMatchObject({ itemId: 'A', value: 700, AvailableQuantity: 7, sellerId: 'otro' });
});

const limited = (limit: string) => ({
  properties: [
    { name: 'Maximum_units_to_sell', originalName: 'Maximum_units_to_sell', values: [limit] },
  ],
});

test('a part is a product of its own, and the limit of the kit comes before its own', () => {
  const own = { linkText: 'cerveza', categoryTree: [{ href: '/licores' }], ...limited('6') };
  const beer = product([], own);
  const items = [whole('K', { ...part('A', seller()), product: beer }, part('B', seller()))];
  const show = (fields: Partial<CatalogProduct>) =>
    kit(items, { categoryTree: [{ href: '/despensa' }], ...fields })
      .slice(1)
      .map(({ name, slug, categories, maximum_units_to_sell }) =>
        [name, slug, ...categories!, maximum_units_to_sell].join(' '),
      );
  expect(show({})).toEqual(['Parte A cerveza /licores 6', 'Parte B arroz /despensa ']);
  expect(show(limited('2'))).toEqual(['Parte A cerveza /licores 2', 'Parte B arroz /despensa 2']);
});
