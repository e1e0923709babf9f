import { onChangeElsewhere } from '@/device/storage/otherTabs';

import { line } from './testing/openCart';
import { useCartStore } from './useCartStore';

jest.mock('@/device/storage/otherTabs', () => ({ onChangeElsewhere: jest.fn() }));
const [key, hear] = jest.mocked(onChangeElsewhere).mock.lastCall!;
const cart = useCartStore.getState;

const rice = line('Arroz', 'A', 1);
const record = (orderFormId?: string, items = [rice]) =>
  JSON.stringify({ state: { orderFormId, items }, version: 0 });

test.each([
  ['is paid in another tab', record('c1'), record(undefined, []), undefined, 0],
  ['is lost there', record('c1'), record(), 'c1', 1],
  ['is another than that which was paid there', record('c0'), record(undefined, []), 'c1', 1],
  ['was replaced there by that of the other store', record('c1'), record('c2', []), 'c1', 1],
])('a cart that %s', (_, before, now, orderFormId, units) => {
  cart().saveOrderFormId('c1');
  useCartStore.setState({ items: [rice] });
  hear(now, before);
  expect([key, cart().orderFormId, cart().getTotalQuantity()]).toEqual([
    'cart-storage',
    orderFormId,
    units,
  ]);
});

test('both tabs go on with the same next cart', () => {
  cart().saveOrderFormId(undefined);
  hear(record('c2', []), record(undefined, []));
  expect(cart().orderFormId).toBe('c2');
});
