import { buyOrder } from '@/state/orders/buyOrder';
import type { OrderItem } from '@/state/orders/types';

import { wholeOrder } from './usePurchaseAgain';

jest.mock('@/state/orders/buyOrder', () => ({ buyOrder: jest.fn(async () => undefined) }));

test('whoever opens an order again while the cart takes it, and presses once more, buys it once', async () => {
  const order = (...skus: string[]) => skus.map((id) => ({ id, quantity: 2 }) as OrderItem);
  const buy = (items: OrderItem[]) => wholeOrder.buy({}, items);
  await Promise.all([buy(order('9001', '9002')), buy(order('9001', '9002')), buy(order('9001'))]);
  expect(buyOrder).toHaveBeenCalledTimes(2);
  await buy(order('9001'));
  expect(buyOrder).toHaveBeenCalledTimes(3);
});
