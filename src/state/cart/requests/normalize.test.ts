import { cartTotal, lineTotal } from '../lines/lineTotal';
import type { CartItem, OrderFormLine } from '../types';
import { normalizeClearItems } from './normalizeClearItems';
import { normalizeItems } from './normalizeItems';
import { normalizeProducts } from './normalizeProducts';
import { updateItemToCartParser } from './updateItemToCartParser';

jest.mock('@/framework/config/commerceConfig', () => ({
  commerceConfig: { variables: { domain: 'https://shop.example' } },
}));

const platformLine: OrderFormLine = {
  id: '7',
  uniqueId: 'A1',
  quantity: 2,
  name: 'Ron',
  availability: 'available',
  sellingPrice: 900,
  listPrice: 1000,
  seller: 'vinos',
  productCategories: { 20: 'Ron', 3: 'Licores' },
  skuSpecifications: [{ fieldName: 'Tamaño', fieldValues: ['750 ml', '1 l'] }],
};
const lineOf = (fields: object): CartItem => normalizeItems([{ ...platformLine, ...fields }])[0]!;

test('a line of the platform becomes one of the device', () => {
  expect(lineOf({})).toMatchObject({
    categories: ['/Licores/', '/Licores/Ron/'],
    selectedSku: [{ displayName: 'Tamaño', value: '750 ml' }],
    price: { value: 18, listPrice: 10, discountPercentage: 10 },
    unitPrice: 900,
    isFree: false,
    isGift: undefined,
    idGiftList: '',
  });
  expect(normalizeItems(undefined)).toEqual([]);
});

test.each([
  ['the platform prices all units', [2], undefined],
  ['it sells fewer than the line has', [1], 1],
  ['it prices units in groups', [1, 1], undefined],
  ['an answer prices none', [], undefined],
])('%s', (_, quantities, quantityCartSimulation) => {
  const sellingPrices = quantities.map((quantity) => ({ value: 900, quantity }));
  expect(lineOf({ priceDefinition: { sellingPrices } })).toMatchObject({ quantityCartSimulation });
});

test.each([
  ['three at the price of two', { quantity: 3, sellingPrice: 666667 }, 20000, 40000],
  ['what costs half a peso more', { quantity: 1, sellingPrice: 654150 }, 6542, 13083],
  ['what has no price', { sellingPrice: undefined, listPrice: undefined }, 0, 0],
])('%s is counted in whole pesos, alone and twice', (_, fields, once, twice) => {
  const line = lineOf(fields);
  expect([lineTotal(line), cartTotal([line, line])]).toEqual([once, twice]);
});

test('a gift costs nothing and names its list', () => {
  const priceTags = [{ name: 'discount@price' }, { name: 'DISCOUNT@GIFT', identifier: 'g1' }];
  expect(lineOf({ sellingPrice: 0, listPrice: 0, isGift: true, priceTags })).toMatchObject({
    price: { value: 0, listPrice: 0, discountPercentage: 0 },
    isFree: true,
    isGift: true,
    idGiftList: 'g1',
  });
});

test('what a change answers as null is missing', () => {
  const fields = ['additionalInfo', 'productCategories', 'skuSpecifications', 'imageUrls'];
  const line = lineOf(Object.fromEntries(fields.map((field) => [field, null])));
  expect(line).toMatchObject({ brand: undefined, categories: [], selectedSku: [], images: [] });
});

test.each([
  [{ imageUrl: 'https://a.example/1.jpg' }, 'https://a.example/1.jpg'],
  [{ imageUrls: { at3x: '//a.example/3.jpg' } }, 'https://a.example/3.jpg'],
  [{ imageUrl: 'http://a.example/1.jpg' }, 'https://a.example/1.jpg'],
])('the picture of %j', (fields, url) => {
  expect(lineOf(fields).images).toEqual([{ url }]);
});

test('lines are sent with the SKU and seller of their price, else with their own', () => {
  const fromCatalogue = {
    id: '70',
    uniqueId: 'temp-1',
    quantity: 0,
    price: { value: 9, itemId: '7', sellerId: 'vinos' },
  };
  expect(normalizeProducts([fromCatalogue, { id: '8' }])).toEqual([
    { id: '7', quantity: 0, seller: 'vinos', uniqueId: 'temp-1' },
    { id: '8', quantity: 1, seller: 1, uniqueId: '' },
  ]);
  expect(normalizeProducts(undefined)).toBeUndefined();
  expect(normalizeClearItems([{ ...fromCatalogue, quantity: 3 }, lineOf({})])).toEqual([
    { id: '7', quantity: 0, seller: 'vinos', uniqueId: 'temp-1' },
    { id: '7', quantity: 0, seller: 'vinos', uniqueId: 'A1' },
  ]);
});

test('of several lines of a SKU the first is taken out', () => {
  const lines = [
    { id: '7', uniqueId: 'A1' },
    { id: '8', uniqueId: 'B1' },
    { id: '7', uniqueId: 'A2' },
  ];
  expect(updateItemToCartParser(lines)).toEqual([
    { id: '7', quantity: 0, uniqueId: 'A1', seller: 1 },
    { id: '8', quantity: 0, uniqueId: 'B1', seller: 1 },
  ]);
});
