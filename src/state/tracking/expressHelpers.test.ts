import type { OrderSummary } from '../orders/NormalizeOrders';
import { filterByStatus, filterOrdersBySalesChannel } from '../orders/searchOrders';
import { calculateMinutes } from './calculateMinutes';
import { changeColorStatus } from './changeColorStatus';

const unset = '--/--/-- - --:--:--';
const step = (start: string, end: string) => ({
  start_date: start && `2025-03-03T${start}`,
  end_date: end === unset ? unset : end && `2025-03-03T${end}`,
});

test.each([
  [[step('10:05:00', '10:13:59'), step('10:00:00', '10:05:00')], 13],
  [{ picking: step('10:00:00', '10:04:00'), delivery: step('10:04:00', unset) }, 4],
  [[step('10:00:00', ''), step('', '10:30:00')], 0],
  [[], 0],
])('%j took %d minutes', (steps, minutes) => {
  expect(calculateMinutes(steps)).toBe(minutes);
});

test.each([
  ['Cancelado', '#ED1D24'],
  ['Cancelación solicitada', '#ED1D24'],
  ['En alistamiento', '#FFB01C'],
  ['En camino', '#2C91E5'],
  ['Entregado', '#6EB717'],
  ['Facturado', '#005CA9'],
  ['Quién sabe', '#005CA9'],
])('“%s” is %s', (label, colour) => {
  expect(changeColorStatus(label)).toBe(colour);
});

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
