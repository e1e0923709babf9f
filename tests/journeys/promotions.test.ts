/*
 * Follows an employee who is also a member through their coupons and to the code they show in a
 * shop. Both tests register the same customer and sign in. The first filters the coupons, opens
 * one, visits a product and returns; the second reads the code from the account. Screens are
 * audited for barriers after an expected text has appeared.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { button, press, see, signIn } from './shopper';

const shop = openShop();
const ana = {
  email: 'ana@example.co',
  password: 'Mango-42',
  document: '1020456789',
  isMember: true,
  employeeCode: '401234',
};

test('a member finds a coupon for the app, goes to what it is for, and comes back to it', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await page.goto(`${shop.url()}/my-promotions`);
  await see(page, '06 promociones');
  assert.deepEqual(await findBarriers(page), []);

  await press(page, 'Filtrar por: Todos');
  await page.getByRole('radio', { name: 'App y Web' }).click();
  // Waits until the filter has taken this coupon away, so that the next press meets the filtered
  // list.
  await button(page, '¡Lo quiero! 15 % en carnes').waitFor({ state: 'detached' });
  await press(page, '¡Lo quiero! $5.000 menos en aseo del hogar');
  await see(page, 'Productos de tu promoción');
  assert.deepEqual(await findBarriers(page), []);

  const terms = button(page, 'Términos y condiciones');
  // Opened by key, which puts the focus on this button. The focus must move into the notice and,
  // after Escape, come back here.
  await terms.press('Enter');
  const notice = page.getByRole('dialog', { name: 'Términos y condiciones' });
  await notice.and(page.locator(':focus')).waitFor();
  await page.keyboard.press('Escape');
  await terms.and(page.locator(':focus')).waitFor();
  await press(page, 'Ver Productos de la promoción');
  await page.waitForURL('**/product/*/p');
  await button(page, /^Agregar/).waitFor();
  await page.goBack();
  // The way back from the product ends at the list, with the filter as it was set.
  await button(page, 'Filtrar por: App y Web').waitFor();
});

test('an employee shows their code in a shop', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await press(page, 'Solo para nosotros');
  // The code 401234 is shown in pairs.
  await see(page, '40 12 34');
  await see(page, 'Tu descuento de cada mes');
  assert.deepEqual(await findBarriers(page), []);
});
