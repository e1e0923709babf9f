/*
 * Follows links and push messages that lead into one store while the customer may be in the other,
 * or has no address yet. After each step the tests ask the store which sales channel the cart
 * belongs to, '1' for the main store and '5' for the express store, as the screen alone wouldn't
 * prove the change.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { openShop } from './shop';
import { confirm, enterAddress, onCard, orderForm, press, see, storeHas } from './shopper';
import { hear } from './watchPage';

const shop = openShop();

const oil = 'Aceite de oliva extra virgen Olivarena';

/**
 * Asks repeatedly, because the order form may change its channel only after the new screen is
 * there.
 */
const shopsIn = (page: Page, salesChannel: string) =>
  eventually(async () => assert.equal((await orderForm(page)).salesChannel, salesChannel));

test('links and messages of the other store lead there, and nobody loses a cart unasked', async () => {
  const page = await shop.open('/geo/address');
  await page.context().grantPermissions(['notifications']);
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/plp-search/supermercado`);
  await onCard(page, 'add', oil).click();
  await storeHas(page, { [oil]: 1 });

  // The same link is followed twice with oil in the cart: staying must keep the oil, and only
  // agreeing to leave may empty the cart.
  const link = `${shop.url()}/vrumo/plp-search/supermercado`;
  await page.goto(link);
  await press(page, 'Permanecer en Norvanta');
  await storeHas(page, { [oil]: 1 });
  await page.goto(link);
  await press(page, 'Ir a la tienda Vrumo');
  await shopsIn(page, '5');
  await storeHas(page, {});

  // Arrives while the customer is in the express store. Store '1' and the category together must
  // lead to the main store's /plp-search/supermercado/despensa.
  const message = {
    data: { store: '1', category: 'supermercado/despensa' },
    notification: { title: 'Despensa', body: 'Hoy con descuento' },
  };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('norvanta-push', { detail })),
    message,
  );
  await page.getByText('Hoy con descuento').first().click();
  await page.waitForURL('**/plp-search/supermercado/despensa');
  await shopsIn(page, '1');

  // While the express store is closed the customer is told so, and sees the same list in the main store.
  await shop.control('PUT', 'express', { hours: null });
  await page.goto(link);
  await see(page, 'La tienda Vrumo está cerrada.');
  // The oil's card shows that the list itself was opened, and not just the notice about the closed
  // store.
  await onCard(page, 'add', oil).waitFor();
  await shopsIn(page, '1');
});

test('nobody hears that the express store does not come to them before that is known', async () => {
  // With the answer about regions lost, the app can't know whether the express store delivers to
  // this address. It must then speak of a failure to be tried again, and the same address must
  // work once the fault is gone.
  await shop.control('POST', 'faults', { match: 'regions', kind: 'drop' });
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/vrumo`);
  await hear(page, 'No pudimos abrir la tienda Vrumo. Intenta de nuevo.');

  await shop.control('DELETE', 'faults');
  await page.goto(`${shop.url()}/vrumo`);
  await see(page, 'Todo lo que necesitas en tiempo récord');
  await shopsIn(page, '5');
});

for (const link of ['/vrumo', '/vrumo/plp-search/supermercado']) {
  test(`who follows a link to ${link} gets there once they have chosen an address`, async () => {
    const page = await shop.open(link);
    await page.getByText('Toca aquí y elige tu dirección').click();
    await enterAddress(page);
    await confirm(page);
    await page.waitForURL(`**${link}`);
    await shopsIn(page, '5');
  });
}
