import { allOrders, filterOrders, type OrderFilter, withDay } from './filterOrders';
import { filterOptions } from './filterOptions';
import type { OrderListEntry } from './readOrderList';

const order = (orderId: string, date: string | undefined, statusId: unknown, orderMedia: string) =>
  ({ orderId, date, statusId, orderMedia }) as OrderListEntry;
const orders = [
  order('1201-01', '2026/05/12', 2, 'App Norvanta'),
  order('7312', '2026/05/11', 4, 'Whatsapp'),
  order('7400', '2026-05-10', '4', 'whatsapp'),
  order('7500', undefined, 6, 'Tienda'),
];
const by = (label: string): OrderFilter => ({
  ...allOrders,
  option: filterOptions.find(({ option }) => option === label)!,
});
/** A moment of a day in May, as a picker may give it. */
const may = (day: number, hour = 0) => new Date(2026, 4, day, hour);

test.each<[string, OrderFilter, string[]]>([
  ['all of them', allOrders, ['1201-01', '7312', '7400', '7500']],
  ['a state', by('Entregado'), ['7312']],
  ['an origin, letter for letter', by('Comprado en Whatsapp'), ['7312']],
  ['a state that none is in', by('En camino'), []],
  ['a part of the number', { ...allOrders, search: '12' }, ['1201-01', '7312']],
  ['the number as the app writes it', { ...allOrders, search: ' #1201-01 ' }, ['1201-01']],
  ['the number without its dash', { ...allOrders, search: '120101' }, ['1201-01']],
  ['nothing for a text without digits', { ...allOrders, search: '#' }, []],
  ['one day, until its last hour', { ...allOrders, from: may(11), to: may(11, 23) }, ['7312']],
  ['both ends of some days', { ...allOrders, from: may(10), to: may(11) }, ['7312', '7400']],
  ['days the wrong way round', { ...allOrders, from: may(12), to: may(10) }, []],
  ['a first day alone', { ...by('Entregado'), from: may(12) }, ['7312']],
])('shows %s', (_, filter, expected) => {
  expect(filterOrders(orders, filter).map(({ orderId }) => orderId)).toEqual(expected);
});

test('a second day takes the place of what was searched by before', () => {
  const searched = withDay({ ...allOrders, search: '12' }, { from: may(10) });
  expect(searched).toEqual({ ...allOrders, search: '12', from: may(10) });
  expect(withDay(searched, { to: may(11) })).toEqual({ ...allOrders, from: may(10), to: may(11) });
});
