import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { ana, cartId, checkout, openWithAddress, payInCash, sayEmail } from './paying';
import { openShop } from './shop';
import {
  button,
  confirm,
  enterAddress,
  farm,
  home,
  onCard,
  orderForm,
  passMinutes,
  press,
  publish,
  see,
  signIn,
  storeHas,
  turnApp,
} from './shopper';
import { settle } from './watchPage';

const shop = openShop();

const pressThere = (page: Page, name: string | RegExp) =>
  checkout(page).getByRole('button', { name }).click();

/** A guest in the checkout, about to pay, who came from a page with a link to it. */
async function openCheckout(): Promise<Page> {
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });
  const link = { componentName: 'link', props: { href: '/checkout', text: 'Pagar aquí' } };
  await publish(shop, { content: { 'store.tyc': { children: [link] } } });
  await page.goto(`${shop.url()}/tyc`);
  await page.getByText('Pagar aquí').click();
  await checkout(page).getByLabel('Correo electrónico').fill('ana@example.co');
  await pressThere(page, 'Continuar');
  await checkout(page)
    .getByRole('button', { name: /^Pagar/ })
    .waitFor();
  return page;
}

async function pay(page: Page, method: string) {
  await checkout(page).getByText(method).first().click();
  await pressThere(page, /^Pagar/);
}

test('an order goes where its page says, however late the app hears of that', async () => {
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });
  const path = `/api/checkout/pub/orderForm/${await cartId(page)}`;
  const { name: addressName, department: state, ...place } = farm;
  const address = { ...place, state, addressName, addressType: 'residential' };
  await fetch(`${shop.url()}${path}/attachments/shippingData`, {
    method: 'POST',
    body: JSON.stringify({ selectedAddresses: [address] }),
  });
  await shop.control('POST', 'faults', { match: 'shippingData', kind: 'drop' });
  await shop.control('POST', 'faults', { match: `GET ${path}`, kind: 'delay', ms: 3000 });

  await press(page, 'Carrito, 1 unidad');
  await press(page, 'Ir a pagar');
  await sayEmail(page);
  await press(page, 'Continuar al pago');
  await checkout(page).getByText(farm.city).waitFor();
  await shop.control('DELETE', 'faults');
  await payInCash(page);
  const [order] = await shop.control('GET', 'orders');
  assert.equal(order.shippingData.address.city, farm.city);
});

test('a guest who went on without an address chooses one on the way to pay', async () => {
  const page = await shop.open('/product/cafetera-italiana-6-tazas-ollaria/p');
  await press(page, /^Agregar Cafetera/);
  await page.waitForURL('**/geo/address');
  await press(page, 'Volver');
  await press(page, 'Carrito, 1 unidad');
  await press(page, 'Ir a pagar');
  await sayEmail(page);
  await pressThere(page, 'Elegir dirección');
  await enterAddress(page);
  await confirm(page);
  await checkout(page).getByText(home.street).waitFor();
  await payInCash(page);
});

test('a guest corrects their e-mail address from the checkout, as often as they like', async () => {
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await press(page, 'Carrito, 1 unidad');
  await press(page, 'Ir a pagar');
  for (const email of ['rosa@example.co', 'rosita@example.co', 'rosalba@example.co']) {
    await sayEmail(page, email);
    await press(page, 'Continuar al pago');
    await checkout(page).getByText(email).first().waitFor();
    if (email.startsWith('rosalba')) break;
    await pressThere(page, 'Editar mis datos');
  }
});

/**
 * Pays a cart whose data the platform masks by now, as in "Cal** ** * **-20". Expects that the next one goes home, and
 * that the customer sees, the phone keeps and the store has got nothing masked.
 */
async function payMasked(page: Page) {
  const paid = await cartId(page);
  assert.match((await orderForm(page)).shippingData.address.street, /\*/);
  await payInCash(page);
  await eventually(async () => assert.ok(![paid, undefined].includes(await cartId(page))));
  await page.goto(`${shop.url()}/home`);
  await settle(page);
  const places = {
    screen: await page.locator('body').innerText(),
    phone: await page.evaluate(() => JSON.stringify(localStorage)),
    store: JSON.stringify(await shop.control('GET', 'log')),
  };
  for (const [place, text] of Object.entries(places)) {
    assert.deepEqual(text.match(/.{0,40}([\dA-Za-zÀ-ÿ]\*|\*\*).{0,20}/g), null, place);
  }
  await see(page, home.street);
  assert.equal((await orderForm(page)).shippingData.address.street, home.street);
}

test('a guest who gives a customer’s e-mail address on the page keeps their own address', async () => {
  await shop.control('POST', 'customers', ana);
  await payMasked(await openCheckout());
});

test('a customer whose sign-in runs out in the checkout buys again, and keeps their address', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  const goToCheckout = async () => {
    // The way to the other store moves the home down, and a tap just then can miss.
    await settle(page);
    await onCard(page, 'add', 'Arroz').click();
    await press(page, 'Carrito, 1 unidad');
    await press(page, 'Ir a pagar');
    await press(page, 'Continuar al pago');
    await checkout(page).getByText(ana.email).waitFor();
  };
  await goToCheckout();
  await payInCash(page);
  await page.goto(`${shop.url()}/home`);
  await goToCheckout();
  await shop.control('DELETE', 'sign-ins');
  // Nobody can say whether it could be renewed, so the app takes them for signed in.
  for (const match of ['credential/validate', 'refresh-token', 'oauth/exchange']) {
    await shop.control('POST', 'faults', { match, kind: 'error' });
  }
  await page.reload();
  await checkout(page).getByText(ana.email).waitFor();
  await payMasked(page);
});

test("a bank's page gets nothing of the customer's, and its address is no order", async () => {
  const page = await openCheckout();
  assert.match(await page.evaluate(() => document.cookie), /vtex_session=\w/);
  await pay(page, 'PSE');
  await checkout(page).getByText('Banco de la Sabana').waitFor();
  const bank = page.frames().find((frame) => frame.url().includes('/pse/'))!;
  assert.match(bank.url(), /\/orderPlaced\/\?og=\d/);
  // If the app put its scripts into the bank's page, they would have run by then.
  await page.waitForTimeout(500);
  assert.equal(await checkout(page).locator('#seen').textContent(), 'nada');
  assert.equal(new URL(page.url()).pathname, '/checkout');

  // The way back skips what the pages in the frame have added to the browser's history.
  await press(page, 'Volver');
  await page.waitForURL('**/tyc');
  await page.getByText('Pagar aquí').click();
  await pay(page, 'PSE');
  await pressThere(page, 'Aprobar');
  await page.waitForURL(/\/order-placed\/\d+$/);
  await see(page, '¡Gracias por comprar');
  await page.evaluate(() => history.back());
  await page.waitForURL('**/tyc');
});

test("a bank's next page stays where a weak signal loses one request to the store", async () => {
  const page = await openCheckout();
  await pay(page, 'PSE');
  await page.route('**/pse/', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<h1>Escribe tu clave</h1>' }),
  );
  await page.route('**/favicon.png', (route) => route.abort(), { times: 1 });
  const lost = page.waitForEvent('requestfailed');
  await pressThere(page, 'Aprobar');
  await lost;
  // If the app took the page for a lost one, it would be gone by then.
  await page.waitForTimeout(500);
  assert.equal(await checkout(page).getByText('Escribe tu clave').count(), 1);
});

test("who is in their bank's app for minutes finds its page as it was, whatever is published meanwhile", async () => {
  const page = await openCheckout();
  await page.clock.install();
  // Timers that were started before keep to the real time, so the page is loaded again.
  await page.reload();
  await pay(page, 'PSE');
  await checkout(page).getByText('Banco de la Sabana').waitFor();
  const half = checkout(page).locator('[title="a medias"]');
  await checkout(page)
    .locator('body')
    .evaluate((body) => body.setAttribute('title', 'a medias'));

  await turnApp(page, 'hidden');
  const children = [{ componentName: 'checkout', props: { classes: ['promo'] } }];
  await publish(shop, { content: { 'store.checkout': { children } } });
  await passMinutes(shop, page, 3);
  const refreshed = page.waitForResponse('**/app/v1/framework*');
  await turnApp(page, 'visible');
  await refreshed;
  await page.waitForTimeout(500);
  assert.equal(await half.count(), 1);
  await pressThere(page, 'Aprobar');
  await see(page, '¡Gracias por comprar');
});

test('who has a browser load the checkout again is still in it, and finds the way to the cart', async () => {
  const page = await openCheckout();
  await page.reload();
  await checkout(page).getByText('ana@example.co').waitFor();
  await press(page, 'Volver');
  await see(page, /^Arroz/);
  await page.reload();
  await see(page, /^Arroz/);
  assert.equal(new URL(page.url()).pathname, '/cart/customer');
});

test('a page that got lost can be tried again, which asks whoever may have paid already', async () => {
  const page = await openCheckout();
  /** Does something whose page doesn't come, and has it tried again. */
  async function lose(match: string, kind: string, act: () => Promise<unknown>) {
    await shop.control('POST', 'faults', { match, kind });
    await act();
    await button(page, 'Volver a intentar').waitFor();
    await shop.control('DELETE', 'faults');
    await press(page, 'Volver a intentar');
  }

  await lose('GET /checkout/', 'drop', () => page.reload());
  await lose('/checkout/pay', 'drop', () => pay(page, 'Efectivo'));
  await lose('/checkout/pay', 'lose-answer', () => pay(page, 'Efectivo'));
  await press(page, 'Ya los pagué');
  await see(page, 'Tu carrito está vacío');
});
