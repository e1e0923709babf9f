import { act, renderHook } from '@testing-library/react-native';

import { buyOrder } from '@/state/orders/buyOrder';
import type { OrderItem } from '@/state/orders/types';
import { leaveClosedStore } from '@/state/storeSwitch/changeStore';

import { usePurchaseAgain, wholeOrder } from './usePurchaseAgain';

jest.mock('@/state/orders/buyOrder', () => ({ buyOrder: jest.fn(async () => undefined) }));
jest.mock('@/state/storeSwitch/changeStore', () => ({ leaveClosedStore: jest.fn() }));

test('whoever opens an order again while the cart takes it, and presses once more, buys it once', async () => {
  const order = (...skus: string[]) => skus.map((id) => ({ id, quantity: 2 }) as OrderItem);
  const buy = (items: OrderItem[]) => wholeOrder.buy({}, items);
  await Promise.all([buy(order('9001', '9002')), buy(order('9001', '9002')), buy(order('9001'))]);
  expect(buyOrder).toHaveBeenCalledTimes(2);
  await buy(order('9001'));
  expect(buyOrder).toHaveBeenCalledTimes(3);
});

test('nothing goes into the cart of an express store that has closed', async () => {
  jest.mocked(leaveClosedStore).mockResolvedValueOnce(true);
  const buy = jest.fn(async () => undefined);
  const { result } = renderHook(() => usePurchaseAgain([], { buy, texts: [] }));
  const press = () => act(async () => void result.current.onPress());
  await press();
  expect(buy).not.toHaveBeenCalled();
  await press();
  expect(buy).toHaveBeenCalledTimes(1);
});
