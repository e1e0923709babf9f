import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { fillExpressCart, payInCash } from './paying';
import { openShop } from './shop';
import { button, confirm, enterExpress, home, passMinutes, press, see, signIn } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

const ana = {
  email: 'ana@example.co',
  password: 'Mango-42',
  firstName: 'Ana',
  lastName: 'Ruiz',
  document: '52123456',
  documentType: 'CC',
  addresses: [
    { addressName: 'Casa', street: home.street, city: home.city, state: home.department },
  ],
};

/** Ana buys in the express store, and is back at its home, on a phone whose clock can be turned. */
async function buyExpress(): Promise<{ page: Page; orderId: string }> {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await page.goto(`${shop.url()}/geo/address`);
  await press(page, /Casa.*Establecer como principal/s);
  await confirm(page);
  await page.goto(`${shop.url()}/home`);
  await enterExpress(page);
  await fillExpressCart(page, shop);
  await press(page, 'Ir a pagar');
  await payInCash(page);
  await see(page, 'Pedido completado');
  const [{ orderId }] = await shop.control('GET', 'orders');
  await page.clock.install();
  await page.goto(`${shop.url()}/vrumo`);
  return { page, orderId };
}

test('an express order is followed', async () => {
  const { page, orderId } = await buyExpress();
  await page.getByText('Orden en curso').waitFor();
  await settle(page);
  await page.screenshot({ path: '/tmp/j0.png' });
  let n = 1;
  await page.setViewportSize({ width: 390, height: 844 });
  for (const m of [2, 7]) {
    await passMinutes(shop, page, m);
    await page.waitForTimeout(2500);
    await page.screenshot({ path: `/tmp/j${n++}.png` });
  }
  console.log(orderId);
});
