import assert from 'node:assert/strict';
import { test } from 'node:test';

import { eventually } from './eventually';
import { openShop } from './shop';
import { field, passMinutes, press, see } from './shopper';

const shop = openShop();

/** The address of the courier's pages for an express order that was bought a moment ago. */
async function pagesOfOrder(): Promise<string> {
  await shop.control('POST', 'customers', { email: 'ana@example.co', orders: 1 });
  return (await shop.control('GET', 'orders')).at(-1).pages;
}

test('in the chat of an order people answer, and what is being written stays', async () => {
  const page = await shop.open(`${await pagesOfOrder()}/chat`);
  await see(page, 'Cuando empecemos');
  assert.equal(await field(page, 'Tu mensaje').isVisible(), false);

  // The page hears of it by itself.
  await shop.control('PUT', 'courier', { minutesAhead: 2 });
  await see(page, 'estoy alistando tu pedido');
  await field(page, 'Tu mensaje').fill('Me faltó la leche');
  await press(page, 'Enviar');
  await see(page, 'Me faltó la leche');
  await field(page, 'Tu mensaje').fill('Deslactosada');
  await see(page, 'Claro. Dime');
  assert.equal(await field(page, 'Tu mensaje').inputValue(), 'Deslactosada');
});

test('the steps of an order fit into their box on the app, and the map follows the driver', async () => {
  const pages = await pagesOfOrder();
  const steps = await shop.open(`${pages}/timeline`);
  await steps.setViewportSize({ width: 280, height: 280 });
  await shop.control('PUT', 'courier', { minutesAhead: 12 });
  await see(steps, 'En tu puerta');
  const last = (await steps.locator('li').last().boundingBox())!;
  assert.ok(last.y + last.height <= 280, `The last step ends at ${last.y + last.height}`);

  await shop.control('PUT', 'courier', { minutesAhead: 6 });
  const map = await shop.open(`${pages}/map`);
  await map.clock.install();
  await map.reload();
  const placeOfRider = () => map.locator('#rider').getAttribute('style');
  const before = await placeOfRider();
  await passMinutes(shop, map, 2);
  await eventually(async () => assert.notEqual(await placeOfRider(), before));
});
