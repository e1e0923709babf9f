/*
 * Moves a guest with rice in the cart between the main store and the express store, and compares
 * cart and sales channel before and after. The helpers bring the guest to the main home with one
 * unit and then start the change. One test lets it succeed in both directions; the other makes it
 * fail, then cuts it off, and expects nothing to be lost.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openShop } from './shop';
import {
  button,
  cardSays,
  confirm,
  enterAddress,
  onCard,
  orderForm,
  press,
  restartAtHome,
  see,
  storeHas,
} from './shopper';
import { hear } from './watchPage';

const shop = openShop();

async function buyRice(page: Page, list = '/plp-search/?term=arroz') {
  await page.goto(shop.url() + list);
  await onCard(page, 'add', 'Arroz').click();
  // Waits for the card and then for the store, because callers load another page next and could
  // cut the request off.
  await cardSays(page, 'Arroz', 1);
  await storeHas(page, { Arroz: 1 });
}

/** A guest in the middle of Medellín, who has chosen something already. */
async function comeHomeWithRice() {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await buyRice(page);
  await restartAtHome(page);
  return page;
}

/**
 * Gives the channel and the number of different products, not of units: two units of rice in the
 * main store are still ['1', 1].
 */
const cartOf = async (page: Page) => {
  const { items, salesChannel } = await orderForm(page);
  return [salesChannel, items.length];
};

async function leaveForExpress(page: Page) {
  await page.getByRole('tab', { name: 'Vrumo' }).click();
  await press(page, 'Ir a la tienda Vrumo');
}

const emptyCart = (page: Page) => button(page, 'Carrito vacío').waitFor();

test('each store sells from its own cart, and leaving one empties it', async () => {
  const page = await comeHomeWithRice();
  await leaveForExpress(page);
  await see(page, 'Todo lo que necesitas en tiempo récord');
  await emptyCart(page);
  assert.deepEqual(await cartOf(page), ['5', 0]);

  // Fills the express cart as well, so that the way back has something to empty too.
  await buyRice(page, '/vrumo/plp-search/?term=arroz');
  await page.goto(`${shop.url()}/home`);
  await page.getByRole('tab', { name: 'Norvanta' }).click();
  await press(page, 'Ir a la tienda Norvanta');
  await see(page, 'Categorías destacadas');
  await emptyCart(page);
  assert.deepEqual(await cartOf(page), ['1', 0]);
});

test('a change of stores that fails, or that the end of the app cuts off, leaves cart and store as they were', async () => {
  const page = await comeHomeWithRice();
  // Two requests for a new cart fail, so one repeated attempt isn't enough to save the change.
  await shop.control('POST', 'faults', { match: 'forceNewCart', kind: 'error', times: 2 });
  await leaveForExpress(page);
  await hear(page, 'Tu carrito sigue igual');
  await button(page, 'Carrito, 1 unidad').waitFor();

  await shop.control('POST', 'faults', { match: 'forceNewCart', kind: 'delay', ms: 3000 });
  // The wait must begin before the press, or a quick request could pass unseen. The reload then
  // falls into the three seconds in which the answer is held back.
  await Promise.all([page.waitForRequest(/forceNewCart/), leaveForExpress(page)]);
  await page.reload();
  await button(page, 'Carrito, 1 unidad').waitFor();
  assert.deepEqual(await cartOf(page), ['1', 1]);
  await shop.control('DELETE', 'faults');

  // What the customer sees next is the main store's again.
  await page.goto(`${shop.url()}/plp-search/?term=arroz`);
  await onCard(page, 'more', 'Arroz').click();
  // The count goes from 1 to 2 in the store, so the old cart isn't merely shown but can still be
  // changed.
  await storeHas(page, { Arroz: 2 });
});
