import { openLists } from '../../../tests/content/hooks/openLists';

import { readStoreRecord } from './readStoreRecord';

const { app, signIn, letSignInRunOut, control } = openLists();

test('a sign-in that has run out is renewed first: the chain shows an order to its customer alone', async () => {
  await signIn({}, { orders: 1 });
  const [order] = await control('GET', 'orders');
  await letSignInRunOut();
  expect(await readStoreRecord(app().hooks, order.orderId)).toMatchObject({ came: 'answer' });
});
