/*
 * Follows the points of the loyalty programme: a member spends them with a partner, a member sees
 * allies or points fail to load, and a guest and a customer who is no member are shown the
 * benefits instead. The partner's pages lie in a frame, which `benefits` reaches into, while the
 * balance stands on the shop's own pages. `points` writes the balance as those pages show it, and
 * `readPoints` reads it back as a number.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { button, press, see, signIn } from './shopper';

const shop = openShop();

const [email, password] = ['ana@example.co', 'Mango-42'];
const ana = { email, password, firstName: 'Ana', document: '1020456789' };

const benefits = (page: Page) => page.frameLocator('iframe[title="Canjea tus puntos"]');
const ally = 'Canjear: Cambio de aceite';
const points = (count: number) => `${count} Puntos disponibles`;

async function readPoints(page: Page): Promise<number> {
  // The text has to be digits without a separator and nothing else before the words: '2500 Puntos
  // disponibles' gives 2500.
  const text = await page.getByText(/^\d+ Puntos disponibles$/).textContent();
  return parseInt(text!, 10);
}

test('a member pays a partner with points, and finds that many fewer wherever they look', async () => {
  await shop.control('POST', 'customers', { ...ana, isMember: true, orders: 40 });
  // All that was under way has come: no order earns points in the meantime.
  await shop.control('PUT', 'courier', { minutesAhead: 3 * 24 * 60 });
  const page = await signIn(shop, email, password);
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await press(page, 'Beneficios Puntos Norvanta');
  await page.getByRole('link', { name: /^Mis Aliados/ }).click();
  // The balance follows from the orders, so it is read and not written here; from 2500 the later
  // screens would have to show 1500.
  const before = await readPoints(page);
  assert.deepEqual(await findBarriers(page), []);

  await page.getByRole('link', { name: ally }).click();
  await benefits(page).getByText('1.000 puntos').click();
  await benefits(page).getByRole('button', { name: 'Canjear' }).click();
  await benefits(page)
    .getByText(/^1\.000 puntos, \d+ de /)
    .waitFor();
  await benefits(page).getByText('Ayuda').waitFor({ state: 'detached' });

  // The way back skips what the pages in the frame have added to the browser's history.
  await press(page, 'Volver');
  await page.waitForURL('**/my_allies');
  await see(page, points(before - 1000));
  await press(page, 'Volver');
  await page.getByRole('link', { name: 'Mis Puntos Norvanta' }).click();
  // This screen groups the digits the Spanish way, which begins at five of them: 1500 stays as it
  // is, and 12500 becomes 12.500.
  await see(page, (before - 1000).toLocaleString('es-ES'));
  await see(page, 'Colibrí');
});

test('allies and points can each be missing, which is said and can be tried again', async () => {
  await shop.control('POST', 'customers', { ...ana, isMember: true });
  const page = await signIn(shop, email, password);
  // Without `times` the fault stands until the faults are deleted, so each retry below comes after
  // that.
  const lose = (match: string) => shop.control('POST', 'faults', { match, kind: 'error' });

  await lose('getAliados');
  await page.goto(`${shop.url()}/my_allies`);
  await see(page, 'No pudimos cargar los aliados');
  // The points don't wait for the allies. This member has no orders, so zero is their real
  // balance.
  await see(page, points(0));

  await shop.control('DELETE', 'faults');
  await press(page, 'Volver a intentar');
  await page.getByRole('link', { name: ally }).waitFor();

  await lose('total-points');
  await page.reload();
  // Now it is the other way round: the allies have to come although the points don't.
  await page.getByRole('link', { name: ally }).waitFor();
  await see(page, 'No pudimos cargar tus puntos');
  // An unknown balance mustn't pass for a balance of zero.
  assert.equal(await page.getByText('Puntos disponibles').count(), 0);

  await shop.control('DELETE', 'faults');
  await press(page, 'Volver a intentar');
  await see(page, points(0));
  // Both parts are there, so nothing is left to try again.
  assert.equal(await button(page, 'Volver a intentar').count(), 0);
});

test('who comes by a link and is no member learns how to become one', async () => {
  const guest = await shop.open('/redeem-webview');
  await guest.getByText('Inicia sesión para ver cómo usar tus puntos').waitFor();
  await guest.getByRole('link', { name: 'Conoce los beneficios' }).waitFor();

  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, email, password);
  // This customer is created without `isMember`, and both addresses have to lead them to the same
  // explanation.
  for (const path of ['/my_allies', '/redeem-webview']) {
    await page.goto(shop.url() + path);
    await see(page, 'Aún no eres Cliente Puntos Norvanta');
    await page.getByRole('link', { name: 'Conoce los beneficios' }).click();
    await page.waitForURL('**/know-more-qp');
  }
});
