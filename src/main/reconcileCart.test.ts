/*
 * Checks when the cart is read anew, by giving the storage two records and counting the calls of
 * the sync function. The helpers build the records in the shapes that the cart store and the
 * address machine leave.
 */
import { storage } from '@/device/storage';

import { reconcileCart } from './reconcileCart';

const cart = (orderFormId: string) => JSON.stringify({ state: { orderFormId }, version: 0 });
const geo = (idCart: string | null) => JSON.stringify([{ value: 'default', context: { idCart } }]);

// The cookie's prefix is cut off before comparing, so "__ofid=abc" equals "abc". A record that
// can't be parsed throws, which is caught and leaves the cart alone.
test.each([
  ['neither is there yet', null, null, true],
  ['the machine has none yet either', null, geo(null), true],
  ['both mean the same cart', cart('abc'), geo('__ofid=abc'), true],
  ['they differ', cart('abc'), geo('__ofid=abd'), false],
  ['only one is there', cart('abc'), null, false],
  ['one is rubbish', '{', geo(null), false],
])('%s: the cart is read anew = %4$s', async (_, cartRecord, snapshot, expected) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest
    .spyOn(storage, 'getItem')
    .mockImplementation(async (key) => (key === 'cart-storage' ? cartRecord : snapshot));
  const syncingOrderForm = jest.fn(async () => {});
  await reconcileCart(syncingOrderForm);
  expect(syncingOrderForm).toHaveBeenCalledTimes(expected ? 1 : 0);
});
