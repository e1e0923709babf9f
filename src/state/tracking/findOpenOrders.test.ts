import { renderHook, waitFor } from '@testing-library/react-native';

import { answered } from '@/framework/requests/Reply';

import { useWishes } from '../orders/cancellations';
import { findOpenOrders } from './findOpenOrders';

const order = (
  id: string,
  creationDate: string,
  salesChannel: string | number,
  status = 'handling',
) => ({
  id,
  creationDate,
  salesChannel,
  status,
});

/** The platform has these orders; their documents name a shop of the chain unless told otherwise. */
const platformWith = (orders: object[], documents: Record<string, object | undefined> = {}) => ({
  useOrderSearch: async () => ({ useOrderSearch: { orders } }),
  useGetOrderVtex: async ({ env }: any) => ({
    useGetOrderVtex:
      env.orderId in documents
        ? documents[env.orderId]
        : { merchantName: 'NorvantaSWL1013', creationDate: '2026-03-18T12:00:00Z' },
  }),
});

jest.useFakeTimers();
const on = (time: string) => jest.setSystemTime(new Date(time));

test.each([
  ['2026-03-20T12:00:00', ['1', '2']],
  ['2026-04-06T12:00:00', ['2']],
])('on %s the express store follows the orders %j of the last month', async (now, ids) => {
  on(now);
  const hooks = platformWith([
    order('1', '5/3/2026', 5),
    order('2', '18/3/2026', '5'),
    order('3', '18/3/2026', '1'),
    ...['Entregado', 'Cancelado', 'canceled', 'invoiced'].map((status) =>
      order(status, '18/3/2026', 5, status),
    ),
  ]);
  const readDocument = jest.spyOn(hooks, 'useGetOrderVtex');
  expect(await findOpenOrders(hooks, 'express', () => [])).toEqual(answered(ids));
  // Only the documents of orders from the last day are read: no older one can still be on its way.
  expect(readDocument).not.toHaveBeenCalled();
});

test('the main store follows what its own shops have sold within a week, the oldest first', async () => {
  on('2026-03-20T12:00:00Z');
  const hooks = platformWith(
    [
      order('new', '19/3/2026', 1),
      order('partner', '18/3/2026', 1),
      order('old', '12/3/2026', 1),
      order('lost', '18/3/2026', 1),
      order('shown', '18/3/2026', 1),
      order('first', '9/3/2026', 1),
      order('second', '13/3/2026', 1),
    ],
    {
      partner: { merchantName: 'otro', creationDate: '2026-03-18T12:00:00Z' },
      old: { merchantName: 'norvantaswl1', creationDate: '2026-03-13T11:59:59Z' },
      lost: undefined,
      shown: undefined,
    },
  );
  // The documents of "lost" and "shown" can't be read: only the order that is shown already stays.
  const ids = ['first', 'second', 'shown', 'new'];
  expect(await findOpenOrders(hooks, 'main', () => ['shown', 'over'])).toEqual(answered(ids));
});

test('a wish to cancel that another phone has sent is noted', async () => {
  on('2026-03-20T12:00:00');
  const status = 'waiting-for-seller-decision';
  const hooks = platformWith([order('1', '18/3/2026', 5, status)], { 1: { status } });
  await findOpenOrders(hooks, 'express', () => []);
  const { result } = renderHook(useWishes);
  await waitFor(() => expect(result.current).toEqual(['1']));
});

test('a search that finds nothing at all has no say', async () => {
  expect(await findOpenOrders(platformWith([]), 'express', () => ['shown'])).toEqual(
    answered(['shown']),
  );
});
