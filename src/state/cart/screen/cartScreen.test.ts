import { renderHook } from '@testing-library/react-native';
import { act } from 'react';

import { logAnalyticsEvent } from '@/device/analytics';

import { line } from '../testing/openCart';
import type { CartItem } from '../types';
import { useCartStore } from '../useCartStore';
import { collectionOf } from './collectionOf';
import { logCartView } from './logCartView';
import { useLineNames } from './useLineNames';

jest.mock('@/device/analytics', () => ({ logAnalyticsEvent: jest.fn() }));

const warranty = (uniqueId: string, parentItemId: string) =>
  line('W', uniqueId, 1, { isWarranty: true, parentItemId });
const show = (...items: CartItem[]) => act(() => useCartStore.setState({ items }));

describe('the order of the lines', () => {
  test('has each warranty below its product, however it names that, and lost ones at the end', () => {
    show(
      warranty('W0', 'gone'),
      line('TV', 'A', 1),
      line('Celular', 'B', 1, { productId: 'p2' }),
      warranty('W2', 'p2'),
      warranty('W1', 'A'),
      line('Pan', 'C', 1),
    );
    const { result } = renderHook(useLineNames);
    expect(result.current).toEqual(['A', 'W1', 'B', 'W2', 'C', 'W0']);
  });

  test('stays the same one while only quantities and prices change', () => {
    show(line('Pan', 'A', 1), line('Té', 'B', 1));
    const { result } = renderHook(useLineNames);
    const before = result.current;
    show(line('Pan', 'A', 7), line('Té', 'B', 1, { unitPrice: 100 }));
    expect(result.current).toBe(before);
  });
});

test.each([
  [['/Mercado/Despensa/'], ['/Supermercado/Lácteos/'], 10591],
  [['/Medicamentos/'], ['/Supermercado/'], 10591],
  [['/Medicamentos/'], undefined, 169],
  [['/Hogar/'], undefined, ''],
])('a cart of %j and %j belongs to the collection %j', (one, other, collection) => {
  const items = [line('1', 'A', 1, { categories: one }), line('2', 'B', 1, { categories: other })];
  expect(collectionOf(items)).toBe(collection);
});

test('a look at the cart is reported with what it costs, whether the platform has it or not', () => {
  logCartView([]);
  const categories = ['/Supermercado/Despensa/'];
  logCartView([
    line('Pan', 'A', 2, { name: 'Pan', brand: 'Trigal', categories, price: { value: 6000 } }),
    line('Té', 'B', 3, { unitPrice: 100_000, price: { value: 3000 } }),
  ]);
  expect(jest.mocked(logAnalyticsEvent).mock.calls).toEqual([
    [
      'view_cart',
      {
        currency: 'COP',
        value: 15_000,
        items: [
          {
            item_list_name: 'Cart',
            item_id: 'Pan',
            item_name: 'Pan',
            item_brand: 'Trigal',
            item_category: 'Supermercado',
            price: 0.012,
            quantity: 2,
          },
          expect.objectContaining({ item_id: 'Té', item_category: '', price: 0.003, quantity: 3 }),
        ],
      },
    ],
  ]);
});
