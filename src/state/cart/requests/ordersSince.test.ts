import { answered } from '@/framework/requests/Reply';

import { openApp } from '../../../../tests/content/hooks/openApp';
import { ana, openShop } from '../../../../tests/content/hooks/openShop';
import { placeOrder } from '../../orders/testing/placeOrder';
import { ordersSince } from './ordersSince';

const shop = openShop();

test('a phone whose clock is hours ahead finds an order too, which names its cart', async () => {
  const app = await openApp(shop.url);
  await app.run('useSignInWithEmailAndPasswordAuthentication', ana);
  const { orderId } = await placeOrder(shop.control, ana.email, { 9001: 1 });
  const found = await ordersSince(Date.now() + 5 * 60 * 60_000);
  expect(found).toMatchObject(answered([{ orderId, orderFormId: expect.any(String) }]));
});
