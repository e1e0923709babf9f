import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { openShop } from './shop';
import { member, press, see, signIn, signOut } from './shopper';
import { testTwice } from './testTwice';
import { settle } from './watchPage';

const shop = openShop();

const ana = { ...member, employeeCode: '40123' };
const eva = { email: 'eva@example.co', password: 'Papaya-43', firstName: 'Eva' };

const rows = {
  'Mi cuenta': {
    'Mis datos': '/my-account/customer',
    'Mis pedidos': '/orders',
    'Mis direcciones': '/geo/address',
    'Mis listas de favoritos': '/list',
    'Mis medios de pago': '/payment_methods',
  },
  'Beneficios Puntos Norvanta': {
    'Mis Puntos Norvanta': '/puntos_cirel',
    'Mis Aliados Nuevo': '/my_allies',
    'Mis promociones exclusivas': '/my-promotions',
    'Mis eventos': '/qp_events',
    'Mis sorteos': '/my-raffles',
  },
  'Servicio al cliente': {
    'Solicitud PQR': '/pqr',
    'Preguntas frecuentes': '/frequently_asked_questions',
  },
  'Información legal': { 'Política de privacidad': '/data_privacy', TDT: '/info_tdt' },
};

async function openAccount(page: Page) {
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await page.waitForURL('**/my-profile');
}

testTwice(shop, 'customers reach all that is theirs, and leave nothing to the next', async () => {
  await shop.control('POST', 'customers', ana);
  await shop.control('POST', 'customers', eva);
  const page = await signIn(shop, ana.email, ana.password);
  await openAccount(page);
  await see(page, 'Hola, Ana');

  for (const [section, links] of Object.entries(rows)) {
    await press(page, section);
    for (const [name, path] of Object.entries(links)) {
      await page.getByRole('link', { name, exact: true }).click();
      await page.waitForURL(`**${path}`);
      await page.getByRole('heading').last().waitFor();
      await page.goBack();
      await page.waitForURL('**/my-profile');
    }
    await press(page, section);
  }
  await press(page, 'Mi QR Puntos Norvanta');
  await press(page, 'Salir');
  await press(page, 'Solo para nosotros');
  await page.waitForURL(/just-for-us\?employeeCode=40123/);
  await page.goBack();

  await signOut(page);

  const next = await signIn(shop, eva.email, eva.password);
  await openAccount(next);
  await see(next, 'Hola, Eva');
  await settle(next);
  const kept = await next.evaluate(() => JSON.stringify(localStorage));
  for (const trace of [ana.email, ana.document, ana.employeeCode]) {
    assert.ok(!kept.includes(trace), trace);
  }
});

test('a guest finds the way in, and their visits ask little', async () => {
  const page = await shop.open('/home');
  await settle(page);
  const { length } = await shop.control('GET', 'log');
  await openAccount(page);
  await settle(page);
  const asked = (await shop.control('GET', 'log'))
    .slice(length)
    .map(({ path }: { path: string }) => path);
  assert.deepEqual(asked, ['/api/sessions?items=*', '/_pictures/cuenta-invitado.svg']);
  await page.getByRole('link', { name: 'Registrarme' }).click();
  await page.waitForURL('**/auth/signup/vtex-auth/step-first');
  await page.goBack();
  await page.getByRole('link', { name: 'Iniciar sesión' }).click();
  await page.waitForURL('**/auth/signin/vtex-auth');
});
