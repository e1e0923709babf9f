import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { ana, cartId, checkout, payInCash } from './paying';
import { openShop } from './shop';
import { button, farm, fillCart, onCard, orderForm, press, see, signIn } from './shopper';

const shop = openShop();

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
  await shop.control('POST', 'customers', ana);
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

test('an order goes where the customer has said last, on the checkout’s page, and so does the next cart', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  // The chain sells one of them, and a partner the other.
  for (const name of ['Arroz', 'Cafetera']) {
    await page.goto(`${shop.url()}/plp-search/?term=${name}`);
    await onCard(page, 'add', name).click();
    await onCard(page, 'more', name).waitFor();
  }
  await button(page, 'Carrito, 2 unidades').click();
  await press(page, 'Ir a pagar');
  await press(page, 'Continuar al pago');
  await checkout(page).getByLabel('Efectivo, cuando recibas').waitFor();
  const { street, city, department: state } = farm;
  const path = `/api/checkout/pub/orderForm/${await cartId(page)}/attachments/shippingData`;
  await fetch(shop.url() + path, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ selectedAddresses: [{ street, city, state }] }),
  });
  // A phone can close the app before they come back to pay.
  await page.reload();
  await checkout(page).getByText(city).waitFor();
  await payInCash(page);

  await see(page, 'Entrega 2');
  assert.equal(await page.getByText(`${street}, ${city}`).count(), 2);
  const days = await page.getByText(/^\p{L}+, \d+ de \p{L}+ de \d{4}$/u).allTextContents();
  assert.equal(new Set(days).size, 2, days.join());
  await eventually(async () => {
    const { shippingData } = await orderForm(page);
    assert.equal(shippingData?.address.city, city);
  });
  await press(page, 'Ver mi pedido');
  await page.waitForURL('**/orders');
});
