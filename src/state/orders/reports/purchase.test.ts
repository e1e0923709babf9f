import { renderHook } from '@testing-library/react-native';

import { logAnalyticsEvent } from '@/device/analytics';
import { logAttributionEvent } from '@/device/attribution';
import { storage } from '@/device/storage';

import type { PlacedOrder } from '../types';
import { logPurchaseEvent } from './purchaseEvents';
import { awaitPurchase } from './purchaseFlag';
import { recordPurchase } from './recordPurchase';
import { useLogFirstPurchase } from './useLogFirstPurchase';

jest.mock('@/device/analytics', () => ({ logAnalyticsEvent: jest.fn() }));
jest.mock('@/device/attribution', () => ({ logAttributionEvent: jest.fn(async () => {}) }));

/** The events reported since the last call, by their names. */
const told = (): Record<string, any> => {
  const calls = [logAnalyticsEvent, logAttributionEvent].flatMap(
    (log) => jest.mocked(log).mock.calls.splice(0) as [string, object][],
  );
  return Object.fromEntries(calls);
};
beforeEach(told);

const total = (id: string, value: number) => ({ id, name: id, value });
const rice = { id: '9001', name: 'Arroz', quantity: 2, price: 3810_00 };
const papaya = { id: '9002', name: 'Papaya', quantity: 1, price: 2500_00 };
/** Its price is that of a kilo, as the platform tells it. */
const byWeight = (item: typeof rice) => ({
  ...item,
  price: item.price * 2,
  sellingPrice: item.price,
  unitMultiplier: 0.5,
});
const asItem = ({ id, name, quantity, price }: typeof rice): PlacedOrder['items'][0] => ({
  ...{ id, name, quantity },
  path: '',
  slug: '',
  price: { listPrice: price / 100, value: 0, currencyCode: 'COP', discountPercentage: '0' },
  images: [],
});

/** One order is delivered in two parcels, the other is picked up. */
const orders: PlacedOrder[] = [
  {
    orderId: '140-01',
    items: [rice, papaya].map(asItem),
    totals: [total('Items', 10120_00), total('Shipping', 500), total('Tax', 150)],
    deliveryParcels: [{ items: [rice] }, {}, { items: [byWeight(papaya)] }],
    value: 10125_00,
  },
  {
    orderId: '140-02',
    items: [{ ...asItem(papaya), id: '' }],
    totals: [total('Tax', 50)],
    pickUpParcels: [{}],
    value: 2500_00,
  },
];

test('a purchase of two orders is told by its first to one service, and as a whole to the other', () => {
  logPurchaseEvent({ ProductSearch: orders });
  expect(told()).toEqual({
    purchase: {
      currency: 'COP',
      transaction_id: '140-01',
      value: 10125,
      items: [
        { item_id: '9001', item_name: 'Arroz', price: 3810, quantity: 2 },
        { item_id: '0', item_name: 'Papaya', price: 2500, quantity: 1 },
      ],
      shipping: 5,
      tax: 150,
    },
    af_purchase: {
      af_order_id: ['140-01', '140-02'],
      af_content_id: ['9001', '9002'],
      af_content: ['Arroz', 'Papaya'],
      af_price: [3810, 2500],
      af_quantity: [2, 1],
      af_revenue: 12625,
      af_shipping: 5,
      af_tax: 200,
      af_currency: 'COP',
    },
  });
});

describe('a purchase is reported', () => {
  /** The analytics of a customer with so many earlier orders. Without a number the platform doesn't answer. */
  const after = (count?: number) => {
    const hooks = {
      async useOrderSearch() {
        const others = Array.from({ length: count ?? 0 }, (_, index) => ({ id: `13${index}-01` }));
        const found = [...orders.map(({ orderId }) => ({ id: orderId })), ...others];
        return count === undefined ? null : { useOrderSearch: { orders: found } };
      },
    };
    return renderHook(() => useLogFirstPurchase(hooks)).result.current;
  };
  const events = () => Object.keys(told());
  const purchaseOf = (group: string) => [{ ...orders[0]!, orderId: `${group}-01` }];

  beforeEach(async () => {
    await storage.removeItem('reportedPurchase');
    await awaitPurchase();
  });

  test.each([
    ['as the first one', 0, ['af_first_purchase']],
    ['as a later one', 3, ['purchase', 'af_purchase']],
  ])('%s', async (_, count, expected) => {
    await recordPurchase(orders, after(count));
    expect(events()).toEqual(expected);
    expect(await storage.getItem('isPurchase')).toBe('true');
  });

  test('once, also when two loads overlap or the customer comes back to it on the way to another', async () => {
    await Promise.all([recordPurchase(orders, after(3)), recordPurchase(orders, after(3))]);
    expect(jest.mocked(logAnalyticsEvent)).toHaveBeenCalledTimes(1);
    told();
    await awaitPurchase();
    await recordPurchase(orders, after(3));
    expect(events()).toEqual([]);
    await recordPurchase(purchaseOf('141'), after(3));
    expect(events()).toEqual(['purchase', 'af_purchase']);
  });

  test('later, when nobody knows yet what was ordered or which one it is', async () => {
    await recordPurchase([], after(3));
    await recordPurchase(orders, after());
    expect(events()).toEqual([]);
    await recordPurchase(orders, after(0));
    expect(events()).toEqual(['af_first_purchase']);
  });

  test('not when no checkout was opened', async () => {
    await storage.removeItem('isPurchase');
    await recordPurchase(orders, after(3));
    expect(events()).toEqual([]);
  });
});
