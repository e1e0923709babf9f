/*
 * Walks through a member's raffles, both the open tab and the finished one, and checks scrolling,
 * barriers and what the way back and a reload leave on the screen. The shop is reset before each
 * test, so each creates the customer again before it signs in.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { button, press, see, signIn } from './shopper';
import { settle } from './watchPage';

const shop = openShop();
const ana = {
  email: 'ana@example.co',
  password: 'Mango-42',
  document: '1020456789',
  documentType: 'CC',
  isMember: true,
  orders: 3,
};

test('who has read to the end of one tab finds the other one at its beginning', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  // A screen this low makes the list longer than what fits, so that there is something to scroll.
  await page.setViewportSize({ width: 360, height: 320 });
  await page.goto(`${shop.url()}/my-raffles`);
  await button(page, 'Ver Detalles: Útiles escolares').scrollIntoViewIfNeeded();
  const tab = page.getByRole('tab', { name: 'Finalizados' });
  await tab.click();
  await settle(page);
  const first = await page.getByText('Bicicletas para estrenar').boundingBox();
  // Both positions are measured from the top of the window. Had the old scroll position been kept,
  // the first raffle would lie above the tab or behind it, with a smaller `y`.
  assert.ok(first!.y > (await tab.boundingBox())!.y);
});

test('a member looks at their tickets and at the winners, whom no link can choose', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await page.goto(`${shop.url()}/my-raffles`);
  await press(page, /^Ver Detalles/);
  await see(page, 'Mecánica del sorteo');
  assert.deepEqual(await findBarriers(page), []);
  await press(page, 'Volver');

  await page.getByRole('tab', { name: 'Finalizados' }).click();
  await press(page, /^Ver ganadores/);
  await press(page, 'Ver PDF');
  const list = page.getByTitle('Lista de ganadores');
  assert.match((await list.getAttribute('src'))!, /\/ganadores\/.+\.pdf$/);
  // Going back must close the list alone: the details with their "Ver PDF" are expected to be
  // there still.
  await page.goBack();
  await list.waitFor({ state: 'hidden' });
  await button(page, 'Ver PDF').waitFor();

  // After a reload only the address is left, which anybody can have written, so its details aren't shown.
  await page.reload();
  await page.waitForURL('**/my-raffles');
  await see(page, 'Puntos disponibles');
  assert.deepEqual(await findBarriers(page), []);
});
