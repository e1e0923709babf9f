/*
 * Follows a guest between the main store, Norvanta, and the express store, Vrumo, starting from
 * product cards and product pages. `openInMedellin` comes first in each test, since the express
 * offers depend on a confirmed address. Which store the guest is in shows in the price and in the
 * cart from `orderForm`, whose sales channel is '5' in the express store and '1' in the main one.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openShop } from './shop';
import { button, confirm, enterAddress, onCard, orderForm, press, see, storeHas } from './shopper';
import { hear, settle } from './watchPage';

const shop = openShop();

/** A guest at an address where the express store delivers, which the phone has found out already. */
async function openInMedellin() {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  // Coming to rest on the home gives the phone the time to learn about the delivery before a test
  // opens a list.
  await page.goto(`${shop.url()}/home`);
  await settle(page);
  return page;
}

test('a card leads to its product in the express store, and every way back stays there', async () => {
  const page = await openInMedellin();
  await page.goto(`${shop.url()}/plp-search/supermercado/despensa`);
  // With something in the cart, the offer asks before it changes stores; declining keeps the one
  // unit, as the cart button shows.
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
  // The change has cost the cart its rice: it is empty now and belongs to the express store.
  assert.deepEqual([items, salesChannel], [[], '5']);

  // Both ways have to end on the express store's own page and not on the list where the guest
  // began. Going forward brings the product back, which the second round needs as its start.
  for (const goBack of [() => press(page, 'Volver'), () => page.goBack()]) {
    await goBack();
    await see(page, 'Todo lo que necesitas en tiempo récord');
    await page.goForward();
    await page.waitForURL(/from=norvanta/);
  }
});

test('a warranty can be declined where the express store sells the appliance too', async () => {
  const page = await openInMedellin();
  const name = 'Tableta 10 pulgadas';
  await page.goto(`${shop.url()}/plp-search/?term=tableta`);
  // The offer on the card shows that the express store sells the tablet too, which is the case
  // under test, before its page is opened.
  await button(page, new RegExp(`^Entrega 15min ${name}`)).waitFor();
  await page.getByText(name).first().click();
  await page.getByRole('radio', { name: 'Sin Garantía' }).click();
  await button(page, new RegExp(`^Agregar ${name}`)).click();
  await storeHas(page, { [name]: 1 });
});

test('a product page leads to the chosen size in the express store, at its price there', async () => {
  const page = await openInMedellin();
  const list = `${shop.url()}/plp-search/?term=rizos`;
  const offer = button(page, 'Ver en Vrumo');
  const size = page.getByRole('radio', { name: /^300 ml$/i });
  const openPage = async () => {
    await page.goto(list);
    await button(page, /^Entrega 15min Crema/).waitFor();
    await page.getByText('Crema para peinar rizos').first().click();
    await size.click();
  };
  await openPage();
  // While the new cart is refused, the page has to keep the main store's price, $ 17.900. The same
  // size costs $ 18.800 in the express store, so the price tells which store is shown.
  await shop.control('POST', 'faults', { match: 'forceNewCart', kind: 'refuse' });
  await offer.click();
  await hear(page, 'No pudimos abrir la tienda Vrumo');
  await see(page, '$ 17.900');
  await shop.control('DELETE', 'faults');

  await offer.click();
  await see(page, '$ 18.800');
  await see(page, 'Entrega en');
  assert.ok(await size.isChecked());
  assert.equal((await orderForm(page)).salesChannel, '5');
  await press(page, 'Volver');
  await see(page, 'Todo lo que necesitas en tiempo récord');

  // The express store doesn't sell this product, but the main store does.
  await page.goto(`${shop.url()}/product/lavadora-semiautomatica-8-kg-hogarix/p`);
  await see(page, 'Este producto no está en Vrumo');
  await press(page, 'Ver en Norvanta');
  await see(page, 'Lavadora semiautomática 8 kg Hogarix');
  assert.equal((await orderForm(page)).salesChannel, '1');

  await openPage();
  // The offer is seen once before the hours are taken away, so that its absence after the reload
  // is due to them.
  await offer.waitFor();
  await shop.control('PUT', 'express', { hours: null });
  await page.reload();
  // An offer is also absent from a page that hasn't been drawn yet, so the sizes have to be there
  // first.
  await size.waitFor();
  await offer.waitFor({ state: 'detached' });
});
