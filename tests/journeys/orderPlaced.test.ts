import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { openShop } from './shop';
import { fillCart, see, signIn } from './shopper';

const shop = openShop();
const ana = { email: 'ana@example.co', password: 'Mango-42' };

/** A finger goes down the middle of the screen. */
async function pull(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ys.map((y) => ({ x: 180, y })),
    });
  await touch('touchStart', 150);
  for (let y = 160; y <= 300; y += 10) await touch('touchMove', y);
  await touch('touchEnd');
}

test('who pulls the confirmation of an order down has it read again, and the purchase isn’t reported again', async () => {
  const address = { addressName: 'Casa', street: 'Calle 5 # 10-20', city: 'Cali', state: 'Valle' };
  await shop.control('POST', 'customers', { ...ana, addresses: [address] });
  const page = await signIn(shop, ana.email, ana.password);
  const { orderFormId } = await page.evaluate(async () => {
    const open = '/api/checkout/pub/orderForm?forceNewCart=true&sc=1';
    return (await fetch(open, { method: 'POST' })).json();
  });
  await fillCart(shop, orderFormId, '192785732');
  const { orderId } = await shop.control('POST', 'orders', { orderFormId, email: ana.email });
  await page.evaluate(() => localStorage.setItem('isPurchase', 'false'));

  await page.goto(`${shop.url()}/order-placed/${orderId.split('-')[0]}`);
  await see(page, `Código: ${orderId}`);
  const count = async (list: string, isMeant: (entry: any) => boolean) =>
    (await shop.control('GET', list)).filter(isMeant).length;
  const readings = () => count('log', ({ field }) => field === 'orderGroup');
  const reports = () => count('events', ({ name }) => /purchase/.test(name ?? ''));
  await eventually(async () => assert.deepEqual([await readings(), await reports()], [1, 1]));
  await pull(page);
  await eventually(async () => assert.equal(await readings(), 2));
  await page.getByLabel('Cargando...').waitFor({ state: 'detached' });
  assert.equal(await reports(), 1);
});
