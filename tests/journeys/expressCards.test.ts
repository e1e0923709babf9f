import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openShop } from './shop';
import { button, confirm, enterAddress, onCard, orderForm, press, see, storeHas } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

test('a card leads to its product in the express store, and every way back stays there', async () => {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/home`);
  await settle(page);
  await page.goto(`${shop.url()}/plp-search/supermercado/despensa`);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });

  const offer = button(page, /^Entrega 15min Arroz/);
  await offer.click();
  await press(page, 'Permanecer en Norvanta');
  await button(page, 'Carrito, 1 unidad').waitFor();
  await offer.click();
  await press(page, 'Ir a la tienda Vrumo');
  await page.waitForURL(/product.arroz.*from=norvanta/);
  const { items, salesChannel } = await orderForm(page);
  assert.deepEqual([items, salesChannel], [[], '5']);

  await page.goBack();
  await offer.waitFor({ state: 'detached' });
  await onCard(page, 'add', 'Arroz').waitFor();
  await press(page, 'Volver');
  await see(page, 'Todo lo que necesitas en tiempo récord');
});
