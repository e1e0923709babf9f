import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openShop } from './shop';
import {
  confirm,
  enterAddress,
  enterExpress,
  enterStreet,
  home,
  member,
  orderForm,
  press,
  restartAtHome,
  signIn,
  stored,
} from './shopper';
import { eventually } from './eventually';
import { hear, settle } from './watchPage';

const shop = openShop();

const ana = { ...member, employeeCode: '40123' };

/**
 * What the app has asked about cart, address, store and customer, in alphabetical order. `since` is a place in the log.
 */
async function asked(since = 0): Promise<string[]> {
  const requests: any[] = (await shop.control('GET', 'log')).slice(since);
  return requests
    .map(
      ({ method, path, field }) => `${method} ${path.replace(/\?.*|\w{32}/g, '')} ${field ?? ''}`,
    )
    .filter((request) => /orderForm|sessions|regions|userservice|appSettings/.test(request))
    .sort();
}

/** Leaves the home for another tab and comes back. */
async function comeBack(page: Page) {
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await page.getByRole('heading', { name: 'Mi cuenta' }).waitFor();
  await page.getByRole('tab', { name: 'Tienda' }).click();
  await settle(page);
}

test('a customer opens the app: it asks once for all that it must know of them', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  await page.goto(`${shop.url()}/geo/address`);
  await enterAddress(page);
  await confirm(page);
  await settle(page);
  const { length } = await shop.control('GET', 'log');
  await page.goto(shop.url());
  await eventually(async () => {
    const [{ context }] = await stored(page, 'authentication-xstate');
    const { isAmbrel, isEmployee, employeeCode } = context.user;
    assert.deepEqual([isAmbrel, isEmployee, employeeCode], [true, true, ana.employeeCode]);
  });
  await settle(page);
  await comeBack(page);
  assert.deepEqual(await asked(length), [
    'GET /api/checkout/pub/orderForm/ ',
    'GET /api/checkout/pub/regions ',
    'GET /api/sessions ',
    'POST /_v/private/graphql/v1 appSettings',
  ]);
  // These requests were sent since the sign-in.
  assert.deepEqual(
    (await asked()).filter((request) => request.includes('userservice')),
    [
      'GET /v1/api/userservice/membership/own ',
      'POST /v1/api/userservice/employees ',
      'POST /v1/api/userservice/membership ',
    ],
  );
});

test('who has corrected their address on another phone is told at the next start, and decides', async () => {
  const place = { city: 'Cali', state: 'Valle Del Cauca', street: 'Calle 8 # 9-10' };
  const addresses = [{ addressName: 'Casa', ...place }];
  await shop.control('POST', 'customers', { ...ana, addresses });
  const page = await signIn(shop, ana.email, ana.password);
  await page.getByText(place.street).first().waitFor();
  await settle(page);
  await shop.visitEach(['another phone'], async (_, openPage) => {
    const other = await signIn(
      { ...shop, open: (path = '/') => openPage(path) },
      ana.email,
      ana.password,
    );
    await other.goto(`${shop.url()}/geo/address`);
    await press(other, 'Editar Casa');
    await enterStreet(other, 'Calle 9 # 10-11');
    await hear(other, 'Tu dirección principal se cambió correctamente');
  });
  await page.reload();
  await hear(page, 'Tu dirección guardada cambió.');
  await page.getByText(place.street).first().waitFor();
});

test('a guest gets a cart, and nobody is asked who they are', async () => {
  const page = await shop.open('/home');
  await settle(page);
  await comeBack(page);
  assert.deepEqual(await asked(), [
    'GET /api/sessions ',
    'PATCH /api/sessions ',
    'POST /_v/private/graphql/v1 appSettings',
    'POST /api/checkout/pub/orderForm ',
  ]);
});

test('the home is that of the store where the customer shops, until it has closed', async () => {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await shop.control('PUT', 'express', { hours: { start: '00:00', end: '00:00' } });
  await restartAtHome(page);
  await enterExpress(page);
  await page.goto(`${shop.url()}/home`);
  await page.waitForURL('**/vrumo');
  await settle(page);

  await shop.control('PUT', 'express', { hours: null });
  const { length } = await shop.control('GET', 'log');
  await page.reload();
  await hear(page, 'La tienda Vrumo está cerrada.');
  await page.waitForURL('**/home');
  await settle(page);
  const changes = (await asked(length)).filter((request) => request.includes('POST /api'));
  assert.deepEqual(changes, [
    'POST /api/checkout/pub/orderForm ',
    'POST /api/checkout/pub/orderForm//attachments/shippingData ',
  ]);
  assert.equal((await orderForm(page)).salesChannel, '1');
  assert.equal((await orderForm(page)).shippingData.address.addressName, home.name);
});

test('who left the express home open overnight finds the main store, and is told why', async () => {
  await shop.control('PUT', 'express', { hours: { start: '07:00', end: '21:00' } });
  const page = await shop.open('/geo/address');
  await page.clock.setFixedTime('2026-03-02T20:59:00');
  await enterAddress(page);
  await confirm(page);
  await restartAtHome(page);
  await enterExpress(page);
  await settle(page);

  await page.clock.setFixedTime('2026-03-03T06:00:00');
  // The event that browsers send when a phone is taken up again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await hear(page, 'La tienda Vrumo está cerrada.');
  await page.waitForURL('**/home');
});

test('whose express shop has closed for good is brought to the main store by the next start', async () => {
  await shop.control('PUT', 'express', { hours: { start: '00:00', end: '00:00' } });
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await restartAtHome(page);
  await enterExpress(page);
  await settle(page);
  const nowhere = [{ id: 'norvanta', sellers: [] }];
  await page.route('**/pub/regions?*', (route) => route.fulfill({ json: nowhere }));
  await page.reload();
  await hear(page, 'Vrumo ya no llega a tu dirección.');
  await page.waitForURL('**/home');
});
