import { readSnapshot } from '@/framework/machines/snapshots';

import type { CartItem, CartProduct } from '../types';
import { canAddItemsToCart } from './canAddItemsToCart';
import { canIncreaseQuantity } from './canIncreaseQuantity';
import { exceedsProductMaxLimit } from './exceedsProductMaxLimit';
import { generateId } from './generateId';
import { getProductMaxLimit } from './getProductMaxLimit';
import { getWarningMessages } from './getWarningMessages';
import { isAddAddressFormFilled } from './isAddAddressFormFilled';
import { isAllowedByAge } from './isAllowedByAge';
import { updateUniqueIdMapping } from './updateUniqueIdMapping';

jest.mock('@/framework/machines/snapshots', () => ({ readSnapshot: jest.fn() }));
const storeContext = (context?: object) =>
  jest
    .mocked(readSnapshot)
    .mockResolvedValue(context && { value: 'default', context: { ...context } });

const line = (uniqueId: string, quantity: number, id = 'rice'): CartItem => ({
  id,
  uniqueId,
  quantity,
});

describe('the units of a whole cart', () => {
  const settings = (active?: 'norvanta' | 'vrumo', limitProducts: number | null = 15) => ({
    settings: [
      { sc: 1, name: 'norvanta', wl: [], limitProducts: 0, active: active === 'norvanta' },
      { sc: 5, name: 'vrumo', wl: [], limitProducts, active: active === 'vrumo' },
    ],
    availableVrumo: true,
  });

  test.each([
    ['norvanta', 900, true, Infinity],
    ['vrumo', 15, true, 15],
    ['vrumo', 16, false, 15],
    [undefined, 0, true, 0],
    [undefined, 1, false, 0],
  ] as const)('%s with %i units', async (active, units, canAdd, globalLimit) => {
    const answer = { canAdd, totalAfterAdd: units, globalLimit };
    const lines = [line('A', units), { id: 'unweighed' }];
    expect(await canAddItemsToCart(lines, settings(active))).toEqual(answer);
  });

  test('have no limit where the express store names none', async () => {
    const answer = { canAdd: true, totalAfterAdd: 900, globalLimit: Infinity };
    expect(await canAddItemsToCart([line('A', 900)], settings('vrumo', null))).toEqual(answer);
  });

  test('are checked by the settings of the moment, and by the shipped ones before any change', async () => {
    const limits: number[] = [];
    for (const context of [undefined, settings('vrumo'), settings('norvanta')]) {
      storeContext(context);
      limits.push((await canAddItemsToCart([])).globalLimit);
    }
    expect(limits).toEqual([Infinity, 15, Infinity]);
  });
});

describe('the units of a product', () => {
  test.each<[Partial<CartProduct>, number]>([
    [{}, Infinity],
    [{ price: { value: 1, AvailableQuantity: 5 } }, 5],
    [{ price: { value: 1, AvailableQuantity: 0 }, maximum_units_to_sell: '3' }, 0],
    [{ price: { value: 1, AvailableQuantity: 5 }, maximum_units_to_sell: '3' }, 3],
    [{ maximum_units_to_sell: '3' }, 3],
    [{ maximum_units_to_sell: '' }, Infinity],
    [{ maximum_units_to_sell: 'sin límite' }, Infinity],
  ])('%j: %d', (product, limit) => {
    expect(getProductMaxLimit({ id: 'rice', ...product })).toBe(limit);
  });

  test('pass up to the limit', () => {
    const product = { id: 'rice', maximum_units_to_sell: '3' };
    expect(canIncreaseQuantity(3, product)).toEqual({ canIncrease: true });
    expect(canIncreaseQuantity(4, product)).toEqual({ canIncrease: false, limit: 3 });
    expect(canIncreaseQuantity(4, undefined)).toEqual({ canIncrease: true });
  });

  // A product from a shelf has no line of its own: it changes the first one of its SKU.
  test.each([
    ['the second line', 'B', 3, false],
    ['the second line', 'B', 4, true],
    ['a product from a shelf', undefined, 2, false],
    ['a product from a shelf', undefined, 3, true],
  ])('count over all lines of a SKU: %s (%s) to %i', (_, uniqueId, newQuantity, exceeds) => {
    const items = [line('A', 2), line('B', 3), line('C', 9, 'beans')];
    const targetItem = { id: 'rice', uniqueId, maximum_units_to_sell: '5' };
    const answer = { exceeds, limitGlobal: 5 };
    expect(exceedsProductMaxLimit({ items, targetItem, newQuantity })).toEqual(answer);
  });
});

describe('ages', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 14, 23) }));
  afterEach(() => jest.useRealTimers());

  const wine = ['/Licores/', '/Licores/Vinos/'];
  const energy = ['/Bebidas/Bebidas Energizantes/'];
  test.each([
    ['wine on the day before the 18th birthday', wine, '2008-03-15T00:00:00Z', false],
    ['wine on the 18th birthday', wine, '2008-03-14T00:00:00Z', true],
    ['wine from its page at 17', ['/bebidas-alcoholicas/vinos'], '2008-03-15', false],
    ['wine at 17, written with strokes', wine, '2008/03/15', false],
    ['an energy drink at 14', energy, '2012-03-14', true],
    ['an energy drink at 13', energy, '2012-03-15', false],
    ['both at 14', [...energy, ...wine], '2012-03-14', false],
    ['bread at any age', ['/Panadería/'], '2020-01-01', true],
    ['a product without categories', undefined, '2020-01-01', true],
    ['wine without a birth date', wine, undefined, true],
    ['wine with an unreadable one', wine, 'profile.birthDate', true],
  ])('%s', async (_, categories, birthDate, allowed) => {
    storeContext({ user: { birthDate } });
    expect(await isAllowedByAge({ id: 'x', categories })).toBe(allowed);
  });

  test('are those of whoever is signed in now', async () => {
    const answers: boolean[] = [];
    for (const context of [
      { user: { birthDate: '1990-01-01' } },
      { user: { birthDate: '2010-01-01' } },
      { user: null },
      undefined,
    ]) {
      storeContext(context);
      answers.push(await isAllowedByAge({ id: 'x', categories: wine }));
    }
    expect(answers).toEqual([true, false, true, true]);
  });
});

test('only what is short of stock is a warning', () => {
  const messages = [
    { code: 'withoutStock', text: 'No hay arroz', status: 'error' },
    { code: 'itemQuantityNotAvailable', text: 'Quedan 2 panes', status: 'warning' },
    { code: 'couponExpired', text: 'El cupón venció', status: 'error' },
  ];
  expect(getWarningMessages(messages)).toEqual({
    withoutStockMessages: ['No hay arroz'],
    quantityUnavailableMessages: ['Quedan 2 panes'],
  });
  expect(getWarningMessages(undefined)).toEqual({
    withoutStockMessages: [],
    quantityUnavailableMessages: [],
  });
});

test('an id is a UUID of version 4', () => {
  expect(generateId()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(generateId()).not.toBe(generateId());
});

describe('lines of the device become lines of the platform', () => {
  /** "rice A, rice B" as lines. */
  const lines = (text: string) =>
    text
      .split(', ')
      .filter(Boolean)
      .map((name) => name.split(' '))
      .map(([id, uniqueId]) => ({
        id: id!,
        uniqueId: uniqueId!,
        isWarranty: id === 'warranty',
        isGift: uniqueId!.startsWith('gift'),
      }));

  test.each([
    ['a new one takes the id of its SKU', 'rice t1', 'beans A, rice B', 't1 B'],
    ['known ones keep theirs', 'w A, w B', 'w B, w A', ''],
    ['a new one leaves the known ones theirs', 'w t1, w A', 'w A, w B', 't1 B'],
    ['several share in order', 'w t1, w t2, w t3', 'w A, w B', 't1 A, t2 B'],
    ['one that is named twice takes one', 'w t1, w t1, w t2', 'w A, w B', 't1 A, t2 B'],
    ['one that the platform lacks stays', 'rice t1', '', ''],
    ['a new one is on no gift', 'rice gift1, rice t1', 'rice gift2, rice B', 't1 B'],
    ['warranties share one', 'warranty A, warranty t1, warranty t2', 'warranty A', 't1 A, t2 A'],
  ])('%s', (_, local, server, expected) => {
    const mapping = [...updateUniqueIdMapping(lines(local), lines(server))];
    expect(mapping.map((pair) => pair.join(' ')).join(', ')).toBe(expected);
  });
});

test.each([
  [{ city: 'Cali' }, true],
  [{ city: '' }, false],
  [{ city: null }, false],
  [undefined, false],
])('an address form %j is filled: %s', (form, filled) => {
  expect(isAddAddressFormFilled(form)).toBe(filled);
});
