/*
 * Checks a member's points: the balance grows once an order has come, the movements can be
 * filtered by kind and by day, and the notice on how to redeem stays until it is closed. Both
 * tests enter through openBenefits, which registers the member with a chosen number of orders and
 * signs them in, and then openPoints leads on to the points.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { button, chooseUntilToday, member, press, see, signIn } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

/** The account of a member, with the way to their points. */
async function openBenefits(orders: number): Promise<Page> {
  // The number of orders comes after the spread, so it wins over one that member may carry.
  await shop.control('POST', 'customers', { ...member, orders });
  const page = await signIn(shop, member.email, member.password);
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await press(page, 'Beneficios Puntos Norvanta');
  return page;
}

const openPoints = (page: Page) =>
  page.getByRole('link', { name: 'Mis Puntos Norvanta', exact: true }).click();
async function balance(page: Page): Promise<number> {
  // The figure has no label of its own, so it is read from the element around "Acumulados", as its
  // first line. The dots group thousands and must go: "1.250" would otherwise become 1.25 instead
  // of 1250.
  const card = page.getByText('Acumulados', { exact: true }).locator('..');
  return Number((await card.innerText()).split('\n')[0]!.replaceAll('.', ''));
}
const choose = async (page: Page, kind: string) => {
  await press(page, /^Filtrar por/);
  await page.getByRole('radio', { name: kind }).click();
};

test('an order that has come brings its points, which are found by their kind and their day', async () => {
  const page = await openBenefits(40);
  await openPoints(page);
  const before = await balance(page);
  await settle(page);
  assert.deepEqual(await findBarriers(page), []);

  await press(page, 'Volver');
  // Time moves on while the points are closed, and opening them again reads the new balance.
  await shop.control('PUT', 'courier', { minutesAhead: 20 });
  await openPoints(page);
  assert.ok((await balance(page)) > before);

  await choose(page, 'Redención');
  await see(page, 'Puntos redimidos');
  // count() doesn't wait, so the line before has to see the filtered list first.
  assert.equal(await page.getByText('Puntos acumulados').count(), 0);

  await page.getByLabel('Desde').fill('2020-01-01');
  await page.getByLabel('Hasta').fill('2020-01-31');
  await see(page, 'No hay resultados');
  await button(page, 'Filtrar por: Todos').waitFor();
  await chooseUntilToday(page);
  await see(page, 'Puntos acumulados');
});

test('how points are used is said until the cross is pressed', async () => {
  const page = await openBenefits(0);
  await openPoints(page);
  await see(page, '¡Aún no tienes puntos!');
  await press(page, 'Cómo redimir tus puntos');
  const notice = page.getByRole('dialog').getByText('Acumula Puntos Norvanta con tus compras.');
  await notice.waitFor();
  await page.keyboard.press('Escape');
  // isVisible() looks once. Without settling first, a notice that was still closing would pass.
  await settle(page);
  assert.ok(await notice.isVisible());
  await press(page, 'Cerrar');
  await notice.waitFor({ state: 'hidden' });
});
