import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './audit';
import { eventually } from './eventually';
import { ana, fillExpressCart, payInCash } from './paying';
import { openShop } from './shop';
import {
  button,
  enterExpress,
  orderForm,
  passMinutes,
  press,
  see,
  signIn,
  signInWithOrders,
  turnApp,
} from './shopper';
import { testTwice } from './testTwice';
import { hear, settle } from './watchPage';

const shop = openShop();
/** The first purchase always has this number. */
const orderId = '1400000500001-01';

/** Ana buys in the express store, and is back at its home, on a phone whose clock can be turned. */
async function buyExpress(): Promise<Page> {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await enterExpress(page);
  await fillExpressCart(page, shop);
  await press(page, 'Ir a pagar');
  await payInCash(page);
  await see(page, 'Pedido completado');
  await page.clock.install();
  await page.goto(`${shop.url()}/vrumo`);
  await see(page, 'Orden en curso');
  return page;
}

/** Closes a notice, starts the app anew a minute later, and expects the notice not to come again. */
async function isToldNoMore(page: Page, notice: string, minutesLate = 0) {
  await press(page, 'Continuar');
  await page.getByText(notice).waitFor({ state: 'hidden' });
  await page.reload();
  await see(page, 'Todo lo que necesitas en tiempo récord');
  await passMinutes(shop, page, 1, minutesLate);
  await settle(page);
  assert.equal(await page.getByText(notice).count(), 0);
}

const delivered = '¡La orden fue entregada!';
const delayed = 'Tu orden se ha retrasado';

testTwice(shop, 'an express order is followed until it has come, which is told once', async () => {
  const page = await buyExpress();
  const card = (label: string) =>
    page.getByRole('link', { name: new RegExp(`^Pedido ${orderId}, ${label}`) });
  await card('Confirmado').waitFor();
  await passMinutes(shop, page, 2);
  await card('En alistamiento').waitFor();
  await see(page, 'En Alistamiento');
  await passMinutes(shop, page, 7);
  await card('En camino').waitFor();
  await see(page, 'Llega en 6 min');
  assert.deepEqual(await findBarriers(page), []);
  await passMinutes(shop, page, 1);
  await see(page, 'Llega en 5 min');

  await page.getByRole('link', { name: `Seguir el pedido ${orderId}` }).click();
  await page.waitForURL(`**/order-status/${orderId}`);
  await see(page, 'Tu repartidor asignado');
  await page.goBack();
  await passMinutes(shop, page, 5);
  await hear(page, delivered);
  await card('').waitFor({ state: 'hidden' });
  await isToldNoMore(page, delivered);
});

test('that an express order is late is told once, and later that it has come', async () => {
  const page = await buyExpress();
  await passMinutes(shop, page, 2, 20);
  await see(page, 'En Alistamiento');
  await passMinutes(shop, page, 15, 20);
  await hear(page, delayed);
  await isToldNoMore(page, delayed, 20);
  await passMinutes(shop, page, 20, 20);
  await hear(page, delivered);
});

testTwice(shop, 'an order is cancelled as far as the shop says, and bought again', async () => {
  const page = await signInWithOrders(shop, 1, { addresses: ana.addresses });
  // Keeps the order from being picked, because the shop would then have to agree.
  await shop.control('PUT', 'courier', { minutesAhead: -5 });
  await page.goto(`${shop.url()}/order-status/${orderId}`);
  for (const [kind, words] of [
    ['refuse', 'Este pedido ya no se puede cancelar.'],
    ['drop', 'No pudimos confirmar la cancelación.'],
    // The order is cancelled although the answer gets lost, and its own state says so.
    ['lose-answer', 'Pedido Cancelado'],
  ] as const) {
    await shop.control('POST', 'faults', { match: 'user-cancel-request', kind });
    await press(page, 'Cancelar Orden');
    await press(page, 'Aceptar');
    await hear(page, words);
    await shop.control('DELETE', 'faults');
  }
  await button(page, 'Cancelar Orden').waitFor({ state: 'hidden' });

  await press(page, 'Volver a hacer pedido');
  await eventually(async () => assert.notDeepEqual((await orderForm(page)).items, []));
});

test('an order that is being picked is cancelled once the shop says so, and comes when it refuses', async () => {
  const page = await buyExpress();
  await shop.control('PUT', 'courier', { stopsPicking: false });
  await passMinutes(shop, page, 2);
  await page.goto(`${shop.url()}/order-status/${orderId}`);
  await shop.control('POST', 'faults', { match: 'user-cancel-request', kind: 'delay', ms: 2000 });
  await press(page, 'Cancelar Orden');
  await press(page, 'Aceptar');
  await hear(page, 'Cancelación solicitada');
  await page.reload();
  await see(page, 'Cancelación solicitada');
  await passMinutes(shop, page, 1.5);
  await hear(page, 'La tienda no alcanzó a cancelar tu pedido: sigue en pie.');
});

test('an order’s screen asks once a tick, and nothing while nobody looks at it', async () => {
  // The first one is being picked for tomorrow.
  const page = await signInWithOrders(shop, 9);
  const asked = async () => {
    const log: { path: string; status: number | null }[] = await shop.control('GET', 'log');
    // One that waits while the clock leaps counts as lost, and is asked once more.
    return log.filter(({ path, status }) => status && path.endsWith(`${orderId}/status`)).length;
  };
  const hasAsked = (times: number) =>
    eventually(async () => assert.equal(await asked(), times, 'questions for the order'));
  const seconds = () => page.evaluate(() => Date.now() / 1000);
  await page.goto(`${shop.url()}/order-status/${orderId}`);
  await see(page, 'Tu alistador asignado');
  const [start, before] = [await seconds(), await asked()];
  let times = before;
  for (let tick = 0; tick < 40; tick++) {
    await page.clock.fastForward(15_000);
    await eventually(async () => assert.notEqual(await asked(), times, 'questions for the order'));
    times = await asked();
  }
  // The phone's clock also goes on by itself, which adds ticks on a slow machine.
  assert.ok(times - before <= ((await seconds()) - start) / 15 + 1, `${times} questions`);

  await turnApp(page, 'hidden');
  await settle(page);
  times = await asked();
  await page.clock.runFor(60_000);
  await hasAsked(times);
  await turnApp(page, 'visible');
  await hasAsked(++times);

  await page.getByRole('button', { name: /^Escribirle a/ }).click();
  await page.waitForURL('**/chat_web_frame*');
  await page.clock.runFor(60_000);
  await hasAsked(times);
  await page.goBack();
  await hasAsked(++times);
  await settle(page);
  assert.equal(page.url(), `${shop.url()}/order-status/${orderId}`);
});

test('a home that follows orders notices that the sign-in has run out', async () => {
  const page = await signInWithOrders(shop, 9);
  await page
    .getByRole('link', { name: /^Pedido/ })
    .first()
    .waitFor();
  // The store forgets who is signed in.
  await shop.control('POST', 'reset');
  await page.clock.runFor(20_000);
  await see(page, /^Tu sesión ha expirado/);
  await settle(page);
  const asked = async () => (await shop.control('GET', 'log')).length;
  const before = await asked();
  await page.clock.runFor(60_000);
  assert.equal(await asked(), before);
});
