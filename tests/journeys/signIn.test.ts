/*
 * Signs customers in with a password or with a code from their mail, in the ways that people do it
 * on a phone: by the keyboard, with stray characters, on a broken connection, and after minutes
 * spent in another app. A guest's cart and address must outlast the sign-in, and a half-typed code
 * a change of app. The tests share one shop and register the customer they need before opening a
 * page.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { publishByOtherHands } from './publishByOtherHands';
import { openShop } from './shop';
import {
  cardSays,
  confirm,
  enterAddress,
  field,
  home,
  isKnown,
  onCard,
  passMinutes,
  press,
  readCode,
  see,
  storeHas,
  turnApp,
} from './shopper';
import { hear } from './watchPage';

const shop = openShop();
const ana = { email: 'ana@example.co', password: 'Mango-42', firstName: 'Ana', lastName: 'Gil' };

/**
 * Tries repeatedly, because the focus moves a moment after the step that causes it. The field's
 * name serves as the message on failure.
 */
const isFocused = (page: Page, name: string) =>
  eventually(async () =>
    assert.ok(await field(page, name).evaluate((input) => input === document.activeElement), name),
  );

/** Types into the field that has the focus, and presses the keyboard's own key. */
async function type(page: Page, text: string) {
  // Selecting everything first makes the text replace what the field holds. Callers have to make
  // sure that the right field has the focus.
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.insertText(text);
  await page.keyboard.press('Enter');
}

test('a guest signs in with a password by the keyboard alone, and keeps cart and address', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/plp-search/?term=arroz`);
  await onCard(page, 'add', 'Arroz').click();
  await cardSays(page, 'Arroz', 1);
  await storeHas(page, { Arroz: 1 });

  await page.goto(shop.url());
  // Enter on the link keeps to the keyboard, as a click would not.
  await page.getByRole('link', { name: 'Iniciar sesión', exact: true }).press('Enter');
  await field(page, 'Correo electrónico').click();
  // The phone's keyboard takes a part of the screen.
  await page.setViewportSize({ width: 360, height: 360 });
  // Phones put a blank behind what they complete.
  await type(page, `${ana.email} `);
  await isFocused(page, 'Contraseña');
  await type(page, '');
  await see(page, 'Escribe tu contraseña');
  await type(page, 'Otra-42');
  await see(page, 'El correo o la contraseña es incorrecta. Verifica e intenta de nuevo.');
  await isFocused(page, 'Contraseña');
  // With the screen cut to 360 pixels, the button's lower edge, y plus height, must not lie beyond
  // 360, or the keyboard would cover it.
  await eventually(async () => {
    const { y, height } = (await page.getByRole('button', { name: 'Entrar' }).boundingBox())!;
    assert.ok(y + height <= 360, `the button ends at ${y + height}`);
  });

  // Set without a number of times, so it stays until the faults are deleted below.
  await shop.control('POST', 'faults', { match: 'authservice', kind: 'drop' });
  await type(page, ana.password);
  await hear(page, 'Ocurrió un error durante el inicio de sesión.');
  await shop.control('DELETE', 'faults');
  // Enter alone sends the form again: the password must still be there and the field must still
  // have the focus.
  await page.keyboard.press('Enter');
  await isKnown(page, ana.firstName);
  await page.setViewportSize({ width: 360, height: 640 });
  // What was chosen as a guest, address and cart, must now belong to the customer.
  await see(page, home.street);
  await storeHas(page, { Arroz: 1 });
});

test('a code by e-mail gets a customer in, however they copy it, and a reload keeps them there', async () => {
  await shop.control('POST', 'customers', ana);
  const page = await shop.open();
  await page.getByRole('link', { name: 'Iniciar sesión', exact: true }).click();
  await page.getByRole('link', { name: 'Entrar con un código por correo' }).click();
  await field(page, 'Correo electrónico').fill('nadie@example.co');
  await press(page, 'Enviar código');
  await see(page, 'El correo electrónico no se encuentra registrado en Norvanta.');
  // Types without clicking first, so the refusal must leave the focus in the field for the
  // address.
  await type(page, ana.email);

  await field(page, 'Código de acceso').fill('1');
  await press(page, 'Entrar');
  await see(page, 'El código de acceso es incorrecto. Revisa e ingrésalo nuevamente.');
  // The address is still filled in for a customer who wants to enter their password after all.
  await page.goto(`${shop.url()}/auth/signin/vtex-auth`);
  await field(page, 'Contraseña').waitFor();
  assert.equal(await field(page, 'Correo electrónico').inputValue(), ana.email);
  await page.goBack();
  await field(page, 'Código de acceso').click();
  const code = await readCode(shop);
  // Adds blanks and a hyphen: 123456 would be typed as " 123-456 ", and the app has to accept it.
  await type(page, ` ${code.slice(0, 3)}-${code.slice(3)} `);
  await isKnown(page, ana.firstName);
  await page.reload();
  await isKnown(page, ana.firstName);
});

// The same test runs for both routes that sign in by code.
for (const first of ['/auth/signin/vtex-auth/with-otp', '/auth/signin/otp']) {
  test(`who reads a code in their mail for minutes comes back to the step that they left: ${first}`, async () => {
    await shop.control('POST', 'customers', ana);
    const page = await shop.open(first);
    await page.clock.install();
    // Timers that were started before keep to the real time, so the page is loaded again.
    await page.reload();
    await field(page, 'Correo electrónico').fill(ana.email);
    await press(page, 'Enviar código');
    await field(page, 'Código de acceso').waitFor();
    const code = await readCode(shop);
    // Just the first three characters, so that the field holds something that a restart of the
    // step would lose.
    await field(page, 'Código de acceso').fill(code.slice(0, 3));

    await turnApp(page, 'hidden');
    await publishByOtherHands(shop);
    await passMinutes(shop, page, 3);
    // The wait is set up before the app comes to the front, or a quick answer could pass
    // unnoticed.
    const refreshed = page.waitForResponse('**/app/v1/framework*');
    await turnApp(page, 'visible');
    await refreshed;
    // Gives the app half a second to apply the new document, since a loss of the typed text would
    // show up just after it.
    await page.waitForTimeout(500);
    assert.equal(await field(page, 'Código de acceso').inputValue(), code.slice(0, 3));
    await field(page, 'Código de acceso').fill(code);
    await press(page, 'Entrar');
    await page.waitForURL('**/home');
  });
}
