/*
 * Plays a customer who deletes their account in the browser, once each with the question closed,
 * the deletion refused, the answer lost, the page closed too early and the profile failing to
 * load. Tests create the customer through `shop.control`, sign in on the screens and post `faults`
 * to make requests fail. A deletion counts as done when its message is heard and the walkthrough
 * opens. In the first two tests `knowsNothing` then looks into the browser's storage, so it needs
 * a page of the shop that is still open.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { fillCart, orderForm, press, see, signIn } from './shopper';
import { testTwice } from './testTwice';
import { hear } from './watchPage';

const shop = openShop();

const ana = { email: 'ana@example.co', password: 'Mango-42', firstName: 'Ana' };
const address = {
  addressName: 'Casa',
  street: 'Calle 10 # 43-12',
  city: 'Medellín',
  state: 'Antioquia',
  postalCode: '05001',
  country: 'COL',
};

/**
 * Turns both storages into one string, keys and values together, so the search doesn't depend on
 * the key under which something was kept.
 */
async function knowsNothing(page: Page) {
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  assert.doesNotMatch(kept, /ana@|"Ana"|Calle 10|AutCookie/);
}

testTwice(shop, 'an account that is deleted leaves nothing but orders in the store', async () => {
  await shop.control('POST', 'customers', { ...ana, addresses: [address] });
  const page = await signIn(shop, ana.email, ana.password);
  const { orderFormId } = await orderForm(page);
  await fillCart(shop, orderFormId, '192785732');
  // The order is made from the cart that this page holds, so the customer has one order before the
  // deletion, and the count at the end shows that it outlives the account.
  await shop.control('POST', 'orders', { orderFormId, email: ana.email });

  await page.goto(`${shop.url()}/home/my-profile`);
  await press(page, 'Eliminar mi cuenta');
  await see(page, '¿Quieres eliminar tu cuenta?');
  assert.deepEqual(await findBarriers(page), []);
  await page.getByRole('dialog').getByRole('button', { name: 'Cerrar' }).last().click();
  // The same question is opened again below, and while the old one is still on the screen a press
  // could meet that instead.
  await page.getByText('¿Quieres eliminar tu cuenta?').waitFor({ state: 'hidden' });

  const match = 'userservice/account';
  // With `times: 1` this refusal is used up by the next attempt, which leaves the later fault for
  // the same `match` to the attempt after it.
  await shop.control('POST', 'faults', { match, kind: 'refuse', times: 1 });
  await press(page, 'Eliminar mi cuenta');
  await press(page, 'Sí, eliminar');
  await hear(page, 'No pudimos eliminar tu cuenta. Inténtalo de nuevo en unos minutos.');
  assert.equal(new URL(page.url()).pathname, '/home/my-profile');

  // This time it is deleted, and the answer gets lost.
  await shop.control('POST', 'faults', { match, kind: 'lose-answer' });
  await press(page, 'Eliminar mi cuenta');
  await press(page, 'Sí, eliminar');
  await hear(page, 'Eliminamos tu cuenta.');
  await page.waitForURL('**/walkthrough');

  await knowsNothing(page);
  const orders: any[] = await shop.control('GET', 'orders');
  assert.equal(orders.length, 1);

  // A sign-up with the same address opens a new account.
  await shop.control('POST', 'customers', ana);
});

test('who closes the app before it hears of the deletion is told at the next start', async () => {
  await shop.control('POST', 'customers', ana);
  let page = await signIn(shop, ana.email, ana.password);
  await fillCart(shop, (await orderForm(page)).orderFormId, '192785732');
  await page.goto(`${shop.url()}/home/my-profile`);
  await press(page, 'Eliminar mi cuenta');
  // The handler fetches the answer but never passes it on, so the store has done its work while
  // the page still waits. `deleted` resolves only after that fetch; closing the page earlier could
  // cut the request off before the store has seen it.
  const deleted = new Promise<void>((resolve) => {
    page.route('**/userservice/account/*', async (route) => {
      await route.fetch();
      resolve();
    });
  });
  await press(page, 'Sí, eliminar');
  await deleted;
  await page.close();

  page = await shop.open();
  // Nothing is pressed on the new page, so the message has to come by itself.
  await hear(page, 'Eliminamos tu cuenta.');
  await page.waitForURL('**/walkthrough');
  await knowsNothing(page);
});

test('an account can be deleted once its profile has come, though that may have no id', async () => {
  // Who has bought for so long did so as a guest at first.
  await shop.control('POST', 'customers', { ...ana, orders: 15 });
  // This fault has no `times`, so it stands until the faults are deleted below.
  await shop.control('POST', 'faults', { match: 'profile', kind: 'error' });
  const page = await signIn(shop, ana.email, ana.password);
  await page.goto(`${shop.url()}/home/my-profile`);
  await press(page, 'Eliminar mi cuenta');
  await press(page, 'Sí, eliminar');
  await hear(page, 'No pudimos eliminar tu cuenta. Revisa tu conexión e inténtalo de nuevo.');

  await shop.control('DELETE', 'faults');
  // The page isn't loaded again, so the attempt has to succeed on the very screen where the first
  // one failed.
  await press(page, 'Eliminar mi cuenta');
  await press(page, 'Sí, eliminar');
  await hear(page, 'Eliminamos tu cuenta.');
  await page.waitForURL('**/walkthrough');
});
