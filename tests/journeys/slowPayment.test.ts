/*
 * Walks journeys in which a cart may have been paid without its page knowing: the checkout is left
 * while the payment is under way, an order is placed past the checkout, or the store's cart is
 * gone. Two helpers carry the common way, one from a product to the checkout and one out of it
 * before the payment is answered. Each test then goes to pay again and checks whether the customer
 * is asked or told. All share one shop, whose control calls set faults and read orders.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { ana, cartId, checkout, openWithAddress } from './paying';
import { openShop } from './shop';
import { button, onCard, press, restartAtHome, see, signIn, storeHas, storeHeard } from './shopper';
import { hear, settle } from './watchPage';

const shop = openShop();

/** Puts rice into the cart, and goes to pay it. */
async function fillAndPay(page: Page) {
  // A moment after a sign-in the way to the other store moves the home down: a tap just then can miss.
  await settle(page);
  await onCard(page, 'add', 'Arroz').click();
  // The checkout is opened by a full page load, so the store must have the rice first; otherwise
  // the load could cut the request off.
  await storeHas(page, { Arroz: 1 });
  await page.goto(`${shop.url()}/checkout`);
}

/** Presses "Pagar", and is back in the cart before the store has answered. */
async function leaveWhilePaying(page: Page) {
  await checkout(page).getByLabel('Efectivo, cuando recibas').check();
  // The delay must be in place before the click, or the payment could be answered while the page
  // is still in the checkout.
  await shop.control('POST', 'faults', { match: '/checkout/pay', kind: 'delay', ms: 60_000 });
  await checkout(page)
    .getByRole('button', { name: /^Pagar/ })
    .click();
  // Leaving sooner could stop the payment before it reaches the store, and then there would be no
  // order to ask about.
  await storeHeard(shop, '/checkout/pay');
  await press(page, 'Volver');
  await button(page, 'Ir a pagar').waitFor();
  // The cart is read once more, and is still there.
  await settle(page);
  await shop.control('DELETE', 'faults');
  // The order may come only some time after the delay is lifted, so this asks repeatedly. It wants
  // exactly one: a second payment of the same cart would fail here.
  await eventually(async () => assert.equal((await orders()).length, 1));
}

const orders = (): Promise<unknown[]> => shop.control('GET', 'orders');
const question = 'Puede que ya hayas pagado estos productos';

test('a guest who left the checkout too early is asked before they buy the same again', async () => {
  const page = await openWithAddress(shop);
  await fillAndPay(page);
  await checkout(page).getByLabel('Correo electrónico').fill('rosa@example.co');
  await checkout(page).getByRole('button', { name: 'Continuar' }).click();
  await leaveWhilePaying(page);
  await press(page, 'Ir a pagar');
  await see(page, question);
  // The question must outlive the page's memory, so it is expected again after a reload.
  await page.reload();
  await see(page, question);
  await press(page, 'Ya los pagué');
  await see(page, 'Tu carrito está vacío');
  // Saying that the products are paid empties the cart but places nothing: the order from the
  // first payment is still the only one.
  assert.equal((await orders()).length, 1);
});

test('a customer who left the checkout too early is told that they have paid', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await fillAndPay(page);
  await leaveWhilePaying(page);
  await press(page, 'Ir a pagar');
  // Listens to what the page noted down, as the notice may be gone before a look at the screen
  // would find it.
  await hear(page, 'Este carrito ya se pagó');
  await see(page, 'Tu carrito está vacío');
});

test('a guest who signs in before their order is placed is told that they have paid', async () => {
  await shop.control('POST', 'customers', ana);
  const guest = await openWithAddress(shop);
  await fillAndPay(guest);
  await checkout(guest).getByLabel('Correo electrónico').waitFor();
  const page = await signIn(shop, ana.email, ana.password);
  // No payment goes through the checkout here. The order is placed directly for the cart that the
  // signed-in page holds, so that page can learn of it only from the store.
  await shop.control('POST', 'orders', { orderFormId: await cartId(page), email: ana.email });
  await press(page, 'Carrito, 1 unidad');
  await hear(page, 'Este carrito ya se pagó');
  await see(page, 'Tu carrito está vacío');
});

test('a cart that the platform forgot before anybody paid it can be had again', async () => {
  const page = await openWithAddress(shop);
  await fillAndPay(page);
  await checkout(page).getByLabel('Correo electrónico').waitFor();
  await press(page, 'Volver');
  // The id is read from the page before the cart is deleted. No order exists in this test, yet the
  // same question must appear, because a missing cart alone doesn't tell whether it was paid.
  await shop.control('DELETE', `carts/${await cartId(page)}`);
  await press(page, 'Ir a pagar');
  await see(page, question);
  // The other store's cart wouldn't ask about these products, so the change of stores names them.
  await restartAtHome(page);
  await page.getByRole('tab', { name: 'Vrumo' }).click();
  await see(page, 'los productos que quizás ya pagaste.');
  await press(page, 'Permanecer en Norvanta');
  await page.goto(`${shop.url()}/cart/customer`);
  await press(page, 'Devolver al carrito');
  await see(page, /^Arroz/);
  // Seeing the rice on the screen isn't enough: the store itself must hold one unit again.
  await storeHas(page, { Arroz: 1 });
});
