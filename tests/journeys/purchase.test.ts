/*
 * Buys in the app as a guest, as a signed-in customer and in the express store, and then asks the
 * store itself what it has sold. `ordered`, `purchases` and `orderForm` read the store's side,
 * `stored` the phone's, so that a screen alone is never taken as proof of an order. Each journey
 * notes the id of its cart before it pays, because `nextCart` tells the following cart from the
 * paid one by that id. The journeys share one shop, which is reset before each of them.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import {
  ana,
  cartId,
  checkout,
  confirmAge,
  fillExpressCart,
  openWithAddress,
  payInCash,
  sayEmail,
} from './paying';
import { openShop } from './shop';
import {
  button,
  enterExpress,
  home,
  onCard,
  orderForm,
  press,
  see,
  type Shop,
  signIn,
  stored,
} from './shopper';
import { testTwice } from './testTwice';

const search = (page: Page, shop: Shop, term: string) =>
  page.goto(`${shop.url()}/plp-search/?term=${encodeURIComponent(term)}`);

/** The lines that the store's orders have, "Arroz 2", by the beginnings of their names. */
async function ordered(shop: Shop) {
  const orders = await shop.control('GET', 'orders');
  // `items` gives way to two shorter facts, and the rest of the order stays as it is. A line named
  // "Arroz blanco" with a quantity of 2 becomes "Arroz 2". Services hang on the lines as
  // `bundleItems`, and each line must bring that list, even an empty one: a missing one would
  // count as a service.
  return orders.map(({ items, ...order }: any) => ({
    ...order,
    lines: items.map(({ name, quantity }: any) => `${name.split(' ')[0]} ${quantity}`),
    services: items.flatMap(({ bundleItems }: any) => bundleItems).length,
  }));
}

/** Waits for the next cart, which must be empty and go to the same address, and gives its id. */
const nextCart = (page: Page, paid: string): Promise<string> =>
  eventually(async () => {
    const { state } = await stored(page, 'cart-storage');
    assert.ok(state.orderFormId, 'the phone has no cart');
    // The paid cart can still be the stored one at first, so having an id isn't enough.
    assert.notEqual(state.orderFormId, paid);
    const { queuedItems } = (await stored(page, 'cart-queue-storage')).state;
    // The queue counts as well as the cart: a product still waiting in it would end up in the new
    // cart.
    assert.deepEqual([state.items, queuedItems], [[], []]);
    const { items, shippingData } = await orderForm(page);
    // The store's copy has to agree with the phone's. Without shipping data the street is
    // `undefined`, which fails here like a wrong street does.
    assert.deepEqual([items, shippingData?.address.street], [[], home.street]);
    return state.orderFormId;
  });

/** Expects the next cart to be there, also after the app was started anew. */
async function nextCartIsReady(page: Page, shop: Shop, paid: string) {
  const next = await nextCart(page, paid);
  await page.goto(`${shop.url()}/home`);
  await button(page, 'Carrito vacío').waitFor();
  // `nextCart` accepts any id but the paid one, so this comparison is what notices a start that
  // opens yet another cart.
  assert.equal(await nextCart(page, paid), next);
}

const purchases = (shop: Shop) =>
  shop
    .control('GET', 'events')
    .then((events) =>
      events.map(({ name }: any) => name).filter((name: string) => /purchase/.test(name)),
    );

// The journeys must run one after another: the reset before each would take the orders and faults
// of another one that is still running.
describe('buying', { concurrency: false }, () => {
  const shop = openShop();

  testTwice(shop, 'a guest who has never been here buys', async () => {
    const page = await openWithAddress(shop);
    await onCard(page, 'add', 'Arroz').click();
    await onCard(page, 'more', 'Arroz').click();
    const paid = await goToCheckout(page);
    await checkout(page).getByText('rosa@example.co').first().waitFor();
    await payInCash(page);

    const [order, ...others] = await ordered(shop);
    // One press on "add" and one on "more" make 2 units in a single line. `others` must be empty,
    // so a second order fails the test too.
    assert.deepEqual([order.lines, others], [['Arroz 2'], []]);
    assert.equal(order.clientProfileData.email, 'rosa@example.co');
    assert.equal(order.shippingData.address.street, home.street);
    await see(page, order.orderId);
    await button(page, 'Iniciar sesión').waitFor();
    await nextCartIsReady(page, shop, paid);
  });

  test('a customer buys with all that can belong to a cart, and it is reported once', async () => {
    await shop.control('POST', 'customers', ana);
    const page = await signIn(shop, ana.email, ana.password);
    await search(page, shop, 'lavadora digital');
    await page.getByText('Lavadora digital 19 kg').first().click();
    await page.getByRole('radio', { name: /^24 Meses/, checked: true }).waitFor();
    await press(page, /^Agregar Lavadora/);
    // The washing machine brings its chosen warranty along as a unit of its own, which makes 2;
    // the rum makes 3.
    await button(page, 'Carrito, 2 unidades').waitFor();
    await search(page, shop, 'ron añejo');
    await onCard(page, 'add', 'Ron').click();
    await press(page, 'Carrito, 3 unidades');

    await press(page, /^¿Deseas agregar Instalación/);
    await page
      .getByRole('checkbox', { name: /^Instalación/ })
      .first()
      .click();
    await press(page, 'Añadir a la compra');
    await press(page, /Observaciones del pedido/);
    await page.getByPlaceholder('Por favor, traer con cuidado...').fill('Timbre dañado');
    await press(page, 'Ir a pagar');
    // The same button is pressed before and after this, as the first press doesn't lead on to the
    // checkout until the age is confirmed.
    await confirmAge(page);
    await press(page, 'Ir a pagar');
    await press(page, 'Continuar al pago');
    await page.waitForURL('**/checkout');
    const paid = await cartId(page);
    await payInCash(page);

    const [order] = await ordered(shop);
    // Sorted, because the order of the lines doesn't matter. The installation isn't among them: it
    // is a service of a line, and counted in `services`.
    assert.deepEqual(order.lines.toSorted(), ['Garantía 1', 'Lavadora 1', 'Ron 1']);
    assert.equal(order.note, 'Timbre dañado');
    assert.equal(order.services, 1);
    await see(page, 'Resumen del pago');
    // She hasn't given a phone number, and no placeholder for it is shown.
    assert.equal(await page.getByText('homePhone').count(), 0);
    // The event may reach the store after the summary is shown, hence the wait. The whole list is
    // compared, so a repeated report or another kind of purchase event fails as well.
    await eventually(async () => assert.deepEqual(await purchases(shop), ['af_first_purchase']));
    // Who leaves before the next cart is open gets one with the next product only.
    await nextCart(page, paid);
    await page.reload();
    await see(page, 'Resumen del pago');
    assert.deepEqual(await purchases(shop), ['af_first_purchase']);
    await nextCartIsReady(page, shop, paid);

    await page.goto(`${shop.url()}/orders/${order.orderId}`);
    // The washing machine comes later than the rum.
    const deliveries =
      /^Fecha de entrega(\p{L}+, \d+ de \p{L}+ de \d{4}Entre 08:00 AM a 12:00 PM){2}$/u;
    // The pattern is anchored at both ends and wants its group twice: one heading, then exactly
    // two dates with their hours. `\p{L}` also takes letters with accents, as in "miércoles".
    await see(page, deliveries);
  });

  test('the express store sells too, until it closes', async () => {
    const page = await openWithAddress(shop);
    await enterExpress(page);
    const paid = await fillExpressCart(page, shop);
    await press(page, 'Ir a pagar');
    await sayEmail(page);
    await payInCash(page);
    const [order] = await ordered(shop);
    assert.deepEqual([order.salesChannel, order.lines], ['5', ['Agua 1']]);
    await see(page, 'Pedido completado');
    await nextCartIsReady(page, shop, paid);

    // A second cart is brought as far as the question before the checkout, and is still unpaid
    // when the store closes.
    await fillExpressCart(page, shop);
    await press(page, 'Ir a pagar');
    await button(page, 'Continuar').waitFor();
    await page.keyboard.press('Escape');
    await shop.control('PUT', 'express', { hours: null });
    await page.reload();
    await page.waitForURL('**/home');
    await button(page, 'Carrito vacío').waitFor();
    // The order from before the closing is the only one; the second cart has not become another.
    assert.equal((await ordered(shop)).length, 1);
  });

  test('who closes the app after paying finds the next cart, and nobody pays twice', async () => {
    const page = await openWithAddress(shop);
    await onCard(page, 'add', 'Arroz').click();
    const paid = await goToCheckout(page);
    // The store takes the order, and its answer never comes, however often a browser asks.
    await shop.control('POST', 'faults', { match: 'checkout/pay', kind: 'lose-answer' });
    await checkout(page).getByLabel('Efectivo, cuando recibas').check();
    await checkout(page)
      .getByRole('button', { name: /^Pagar/ })
      .click();
    // Makes sure that the store has the order before the app is left. Without this, the journey
    // could go on with a payment that never arrived.
    await eventually(async () => assert.equal((await ordered(shop)).length, 1));
    await button(page, 'Volver a intentar').waitFor();
    await page.goto(`${shop.url()}/home`);
    await button(page, 'Carrito vacío').waitFor();
    await nextCartIsReady(page, shop, paid);
    // Counted again at the end, because an app that repeated the payment on its new start would
    // have made it 2.
    assert.equal((await ordered(shop)).length, 1);
  });
});

/** Leads a guest with something in their cart to its checkout. */
async function goToCheckout(page: Page) {
  // Matches "Carrito, 2 unidades" but not "Carrito vacío", so this waits until something is in the
  // cart.
  await press(page, /^Carrito, /);
  await press(page, 'Ir a pagar');
  await sayEmail(page);
  await press(page, 'Continuar al pago');
  await page.waitForURL('**/checkout');
  return cartId(page);
}
