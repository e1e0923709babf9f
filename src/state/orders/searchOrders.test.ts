import type { OrderSummary } from './NormalizeOrders';
import { filterByStatus, filterOrdersBySalesChannel } from './searchOrders';

test('orders are told apart by their store, which the platform writes as text or number, and by their state', () => {
  const orders = [
    ['a', '5', 'handling'],
    ['b', 5, 'canceled'],
    ['c', '1', 'payment-approved'],
    ['d', '5', 'invoiced'],
  ].map(([id, salesChannel, status]) => ({ id, salesChannel, status }) as OrderSummary);
  expect(filterOrdersBySalesChannel(orders, 5).map(({ id }) => id)).toEqual(['a', 'b', 'd']);
  expect(filterByStatus(orders)).toEqual(['a', 'c']);
});
