/*
 * Drives a browser through password sign-in, password recovery and sign-in by mailed code, on the
 * Spanish screens of the shop. The tests share one shop, whose control calls register customers,
 * make requests fail, delete codes or move time on, while the page is worked through its visible
 * labels. A successful sign-in ends in isCustomer, which compares the address and the stored
 * session. The guest journeys build up a cart, an address or an order first, because what matters
 * is whether these outlast the sign-in or its failure.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { openWithAddress, stepsToOrder } from './paying';
import { openShop } from './shop';
import {
  button,
  field,
  home,
  onCard,
  press,
  readCode,
  restartAtHome,
  see,
  signIn,
  stored,
  storeHas,
} from './shopper';

const shop = openShop();
const ana = { email: 'ana@example.co', password: 'Mango-42', firstName: 'Ana' };
const rosa = 'rosa@example.co';
const wrongCode = 'El código de acceso es incorrecto revisa e ingresalo nuevamente.';

const fill = (page: Page, name: string, text: string) => field(page, name).fill(text);

/** Waits until both the app and the platform take the visitor for that customer. */
async function isCustomer(page: Page, email: string) {
  await page.waitForURL('**/home');
  // The stored session can lag behind the change of address, so it is read afresh until it
  // matches.
  await eventually(async () => {
    const [{ value, context }] = await stored(page, 'authentication-xstate');
    const { user } = context;
    // All three must hold in the same reading: the machine's state, the customer's email, and the
    // flag that stands for the platform's side.
    assert.deepEqual([value, user.email, user.onLoaderData], ['authorized', email, true]);
  });
}

test('who is told that their session has ended signs in again', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await signIn(shop, ana.email, ana.password);
  // The faults come after signIn, which would otherwise meet them itself. With all three in place,
  // loading the home again can't quietly renew the session.
  for (const match of ['credential/validate', 'oauth/exchange', 'refresh-token']) {
    await shop.control('POST', 'faults', { match, kind: 'refuse' });
  }
  await page.goto(`${shop.url()}/home`);
  await press(page, 'Ingresar');
  await page.waitForURL('**/auth/signin/classic');
  // From here on a failure has to come from the password alone, so the faults must be gone before
  // the first attempt.
  await shop.control('DELETE', 'faults');

  await fill(page, 'Correo electrónico', ana.email);
  // Four wrong passwords leave one attempt, so the right one below is the fifth and last. The
  // email is filled in once, before the loop, and has to stay in its field through the failures.
  for (const wrong of ['Otra-42', 'Otra-43', 'Otra-44', 'Otra-45']) {
    await fill(page, 'Contraseña', wrong);
    await press(page, 'Entrar');
    await see(page, 'Los datos son incorrectos, revisa tu correo electrónico o contraseña.');
  }
  await see(page, /Le queda 1 intento/);
  await page.getByRole('dialog').getByRole('button', { name: 'Volver' }).click();
  await fill(page, 'Contraseña', ana.password);
  await press(page, 'Entrar');
  await isCustomer(page, ana.email);
  // They stay signed in at their next visit.
  await page.reload();
  await isCustomer(page, ana.email);
});

test('a guest who has forgotten their password gets in with another one, and keeps cart and address', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });
  // The clock is taken over before the recovery pages load, so that their timers obey runFor
  // further down.
  await page.clock.install();
  await page.goto(`${shop.url()}/auth/signin/classic`);
  await page.getByRole('link', { name: '¿Olvidaste tu contraseña?' }).click();
  await page.waitForURL('**/auth/recover/vtex-auth-password');
  // Links from elsewhere may lead to the platform's own steps.
  await page.goto(`${shop.url()}/auth/recover/password`);
  // The space after the address is deliberate: the customer must still be found.
  await fill(page, 'Correo electrónico', `${ana.email} `);
  await press(page, 'Enviar código');
  await page.waitForURL('**/recover/password-validate-otp');

  // With the codes deleted on the server, even the code from the mail counts as wrong.
  await shop.control('DELETE', 'codes');
  await fill(page, 'Código de acceso', await readCode(shop));
  await press(page, 'Continuar');
  await see(page, wrongCode);
  // Just over a minute, after which a new code can be asked for. runFor fires the timers along the
  // way, so a countdown by seconds also reaches its end.
  await page.clock.runFor(61_000);
  await press(page, 'Reenviar código');
  // The first mail holds the deleted code. Reading before the second has arrived could pick that
  // one up.
  await eventually(async () => assert.equal((await shop.control('GET', 'mails')).length, 2));
  await fill(page, 'Código de acceso', await readCode(shop));
  // The dropped request belongs to this step. Once the fault is lifted, pressing again is enough,
  // without typing the code anew.
  await shop.control('POST', 'faults', { match: 'classic/setpassword', kind: 'drop' });
  await press(page, 'Continuar');
  await see(page, 'Ocurrió un error. Por favor, intenta de nuevo.');
  await shop.control('DELETE', 'faults');
  await press(page, 'Continuar');

  // Has no capital letter, and the message must appear without the form being sent.
  await fill(page, 'Contraseña nueva', 'papaya-43');
  await see(page, 'Debe contener al menos una letra mayúscula.');
  await fill(page, 'Contraseña nueva', 'Papaya-43');
  await fill(page, 'Repite la contraseña', 'Papaya-43');
  await press(page, 'Guardar y entrar');
  await isCustomer(page, ana.email);
  await see(page, home.street);
  await storeHas(page, { Arroz: 1 });
});

test('a guest signs in after their order with a code, whether they have an account or not, and sees it', async () => {
  const page = await openWithAddress(shop);
  // The steps run one after another in the order in which the object lists them, so that order
  // matters.
  for (const step of Object.values(stepsToOrder)) await step(page);
  // Kept to check that signing in leads back to this very order.
  const order = new URL(page.url()).pathname;
  await press(page, 'Iniciar sesión');
  await page.waitForURL('**/auth/signin/otp?*');
  // The email given with the order is already filled in.
  assert.equal(await page.getByRole('textbox').last().inputValue(), rosa);
  await press(page, 'Enviar código');
  // A wrong code doesn't use up the mailed one, which is accepted right after.
  await fill(page, 'Código de acceso', '1');
  await press(page, 'Entrar');
  await see(page, wrongCode);
  await fill(page, 'Código de acceso', await readCode(shop));
  await press(page, 'Entrar');
  await page.waitForURL(`**${order}`);
  await button(page, 'Ver mi pedido').waitFor();
  await press(page, 'Volver al inicio');
  await isCustomer(page, rosa);
});

test('a guest who types a code on the next day stays one, and keeps cart and address', async () => {
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });
  await page.goto(`${shop.url()}/auth/signin/otp`);
  await fill(page, 'Correo electrónico', rosa);
  await press(page, 'Enviar código');
  await page.waitForURL('**/signin/otp/validate');
  // 24 * 60 is 1440 minutes, one day. It is set after the code was sent, so the code typed below
  // is the right one but a day old.
  await shop.control('PUT', 'courier', { minutesAhead: 24 * 60 });
  await fill(page, 'Código de acceso', await readCode(shop));
  await press(page, 'Entrar');
  await see(page, wrongCode);

  // Starting again shows that the failed sign-in cost the guest neither address nor cart.
  await restartAtHome(page);
  await see(page, home.street);
  await storeHas(page, { Arroz: 1 });
});
