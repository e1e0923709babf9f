import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { button, chooseUntilToday, press, see, signIn } from './shopper';
import { settle } from './watchPage';

const shop = openShop();
const ana = { email: 'ana@example.co', password: 'Mango-42', firstName: 'Ana' };

const cards = (page: Page) => page.getByRole('link', { name: /^(Ver detalles|Seguir pedido)/ });
const placeOf = async (page: Page, name: string) =>
  Math.round((await button(page, name).boundingBox())!.y);

test('the way back from an order leads to its place among those of a state, and days find others', async () => {
  await shop.control('POST', 'customers', { ...ana, orders: 60 });
  const page = await signIn(shop, ana.email, ana.password);
  await page.getByRole('tab', { name: 'Mis pedidos' }).click();
  await see(page, 'Valor total');
  assert.deepEqual(await findBarriers(page), []);

  await press(page, 'Filtrar por: Todos');
  await page.getByRole('radio', { name: 'Entregado' }).click();
  await cards(page).first().hover();
  await page.mouse.wheel(0, 3000);
  await settle(page);
  const name = (await cards(page).last().getAttribute('aria-label'))!;
  const old = page.getByRole('link', { name, exact: true });
  await old.scrollIntoViewIfNeeded();
  await settle(page);
  const place = await placeOf(page, 'Filtrar por: Entregado');
  assert.ok(place < -1500, `scrolled to ${place}`);
  await old.click();
  await page.waitForURL('**/orders/*');
  await page.goBack();
  await settle(page);
  assert.equal(await placeOf(page, 'Filtrar por: Entregado'), place);

  await button(page, 'Filtrar por: Entregado').scrollIntoViewIfNeeded();
  await page.getByLabel('Desde').fill('2020-01-01');
  await page.getByLabel('Hasta').fill('2020-01-31');
  await see(page, 'No hay pedidos con ese filtro');
  await button(page, 'Filtrar por: Todos').waitFor();
  await chooseUntilToday(page);
  await see(page, 'Valor total');
});
