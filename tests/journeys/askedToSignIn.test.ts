import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { ana, openWithAddress, payInCash, sayEmail } from './paying';
import { openShop } from './shop';
import { field, onCard, openHome, press, readCode, see, signOut, storeHas } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

async function enterPassword(page: Page) {
  await field(page, 'Correo electrónico').fill(ana.email);
  await field(page, 'Contraseña').fill(ana.password);
  await press(page, 'Entrar');
}

test('a guest who has an account signs in for their payment, and finds their cart', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await press(page, 'Carrito, 1 unidad');
  await press(page, 'Ir a pagar');
  await sayEmail(page, ana.email);
  await see(page, /para continuar con tu pago/);
  await press(page, 'Continuar');
  await enterPassword(page);
  await page.waitForURL('**/cart/customer');
  await storeHas(page, { Arroz: 1 });
  // The way back skips the sign-in.
  await press(page, 'Volver');
  await page.waitForURL('**/home');
});

for (const link of ['Entrar con un código por correo', '¿Olvidaste tu contraseña?']) {
  test(`who has bought as a guest gets a code for their next purchase, and finds their cart: ${link}`, async () => {
    const page = await openWithAddress(shop);
    async function goToPay() {
      await onCard(page, 'add', 'Arroz').click();
      await press(page, 'Carrito, 1 unidad');
      await press(page, 'Ir a pagar');
      await sayEmail(page);
    }
    await goToPay();
    await press(page, 'Continuar al pago');
    await payInCash(page);
    await page.goto(`${shop.url()}/home`);

    await goToPay();
    await see(page, /para continuar con tu pago/);
    await press(page, 'Continuar');
    await page.getByRole('link', { name: link }).click();
    await press(page, 'Enviar código');
    await page.waitForURL('**/signin/otp/validate');
    await field(page, 'Código de acceso').fill(await readCode(shop));
    await press(page, 'Entrar');
    await storeHas(page, { Arroz: 1 });
    await settle(page);
    await page.waitForURL('**/cart/customer');
  });
}

test('a screen that asks for a sign-in opens after it, unless that was given up', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await openHome(shop);
  await page.getByRole('tab', { name: 'Mis pedidos' }).click();
  await press(page, 'Iniciar sesión');
  await field(page, 'Contraseña').waitFor();
  await press(page, 'Volver');
  await see(page, 'Inicia sesión para ver tus pedidos');
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await page.getByRole('link', { name: 'Iniciar sesión' }).click();
  await enterPassword(page);
  await page.waitForURL('**/home');
  await signOut(page);

  await page.goto(`${shop.url()}/my_allies`);
  await press(page, 'Iniciar sesión');
  await page.getByRole('link', { name: 'Entrar con un código por correo' }).click();
  await page.waitForURL('**/with-otp');
  await field(page, 'Correo electrónico').fill(ana.email);
  await press(page, 'Enviar código');
  await page.waitForURL('**/vtex-auth-otp-code-validate');
  await field(page, 'Código de acceso').fill(await readCode(shop));
  await press(page, 'Entrar');
  await page.waitForURL('**/my_allies');
  // One press leads past the sign-in and what the guest saw, to the screen before.
  await page.goBack();
  await page.waitForURL('**/walkthrough');
});

test('who comes to a code by a link says first where one is to go', async () => {
  const steps = {
    'recover/vtex-auth-password-validate-otp': 'recover/vtex-auth-password',
    'signin/otp/validate': 'signin/otp',
    'recover/password-validate-otp': 'recover/password',
    'signup/third-step': 'signup/first-step',
    'signup/fourth-step': 'signup/first-step',
  };
  await shop.visitEach(Object.entries(steps), async ([step, first], open) => {
    const page = await open(`/auth/${step}`);
    await page.waitForURL(`**/auth/${first}`);
    await field(page, 'Correo electrónico').waitFor();
  });
});
