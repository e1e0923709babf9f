import { answered } from '@/framework/requests/Reply';

import { readOrderList } from '../orders/readOrderList';
import { readAllPoints, readAllTransactions } from '../points/readPoints';
import { fetchCoupons } from '../promotions/fetchCoupons';
import { loadRaffles } from '../raffles/loadRaffles';
import { userServiceFetch } from '../token/userServiceFetch';
import { readAllies } from './readAllies';

jest.mock('../token/userServiceFetch', () => ({ userServiceFetch: jest.fn() }));
jest.mock('../session/validateSession', () => ({ validateSession: async () => {} }));

const excuse = { message: 'Intenta más tarde' };

test.each([
  ['a balance', readAllPoints, excuse],
  ['movements', readAllTransactions, { result: 'Intenta más tarde' }],
  ['movements', readAllTransactions, { result: { data: [null] } }],
  ['allies', readAllies, excuse],
  ['allies', readAllies, { result: {} }],
  ['coupons', fetchCoupons, excuse],
  ['coupons', fetchCoupons, { result: 'Intenta más tarde' }],
  ['raffles', loadRaffles, excuse],
  ['orders', readOrderList, excuse],
])('an answer without %s says not that there are none', async (_, read, answer) => {
  jest.mocked(userServiceFetch).mockResolvedValue(answered(answer));
  expect((await read({})).came).not.toBe('answer');
});

test.each([
  ['points', readAllPoints, { result: { data: [] } }, { points: 0, expiringPoints: 0 }],
  ['points', readAllPoints, {}, { points: 0, expiringPoints: 0 }],
  ['movements', readAllTransactions, { result: null }, []],
  ['movements', readAllTransactions, { result: {} }, []],
  ['orders', readOrderList, {}, []],
  ['allies', readAllies, {}, []],
  ['coupons', fetchCoupons, { result: [] }, []],
  ['coupons', fetchCoupons, { result: null }, []],
])('one that is empty says that there are no %s', async (_, read, answer, none) => {
  jest.mocked(userServiceFetch).mockResolvedValue(answered(answer));
  expect(await read({})).toEqual(answered(none));
});

test('an ally may lack a title, but not all that there is to show', async () => {
  const answer = { 1: { image: 'a.png' }, 2: { description: 'Café' }, 3: { id: 'x' }, 4: null };
  jest.mocked(userServiceFetch).mockResolvedValue(answered(answer));
  expect(await readAllies({})).toEqual(
    answered([
      { id: '1', image: 'a.png' },
      { id: '2', description: 'Café' },
    ]),
  );
});

test('points may be written as texts', async () => {
  jest
    .mocked(userServiceFetch)
    .mockResolvedValue(
      answered({ result: { data: [{ puntos: '154713', puntosVencer: 'pocos' }] } }),
    );
  expect(await readAllPoints({})).toEqual(answered({ points: 154713, expiringPoints: 0 }));
  jest
    .mocked(userServiceFetch)
    .mockResolvedValue(answered({ result: { usuario: { puntos: '154713' } } }));
  expect(await loadRaffles({})).toEqual(answered({ raffles: [], points: 154713 }));
});
