/*
 * Registers new customers by each of the sign-up flows that the app offers here, and replaces a
 * forgotten password. Helpers fill in the single steps, while profileOf asks the platform what it
 * has stored, so that a test can compare what was typed with what arrived. Between the steps the
 * tests lose answers, close and reload pages and let codes expire, and expect the customer to go
 * on where they were. The codes are read from the shop's mails, and the tests share one shop.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { openWithAddress, payInCash } from './paying';
import { publishByOtherHands } from './publishByOtherHands';
import { openShop } from './shop';
import {
  button,
  field,
  home,
  isKnown,
  onCard,
  press,
  readCode,
  see,
  signIn,
  signOut,
  storeHas,
} from './shopper';
import { testTwice } from './testTwice';
import { hear } from './watchPage';

const shop = openShop();

/**
 * The fields are those that profileOf asks for, apart from the birth date. Tests compare the two
 * objects as a whole, so a field added to one must be added to the other.
 */
const eva = {
  email: 'eva@example.co',
  firstName: 'Eva',
  lastName: 'Ruiz',
  document: '52000111',
  homePhone: '3001112233',
};

/**
 * Takes the last match, as the label can fit more than one element.
 */
const birthDate = (page: Page) => page.getByLabel('Fecha de nacimiento').last();

/**
 * Calls the shop from the test itself, outside the browser. The status isn't looked at: a refusal
 * comes back as its JSON, which the check of an old password makes use of.
 */
async function post(path: string, body: object, cookie = '') {
  const headers = { 'Content-Type': 'application/json', Cookie: cookie };
  const answer = await fetch(shop.url() + path, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  return answer.json();
}

/** What the platform knows of a customer. */
async function profileOf(email: string) {
  // The control gives an access token for the address, the exchange turns it into an auth token,
  // and that goes as a cookie with the query for the profile. No password is needed, so this works
  // whatever the test has done to it.
  const { accessToken } = await shop.control('POST', 'tokens', { email });
  const exchange = '/api/vtexid/audience/webstore/provider/oauth/exchange';
  const { authToken } = await post(exchange, { providerId: 'main', accessToken, duration: 120 });
  const query = '{ profile { email firstName lastName document homePhone birthDate } }';
  const cookie = `VtexIdclientAutCookie=${authToken}`;
  return (await post('/_v/private/graphql/v1', { query }, cookie)).data.profile;
}

/** Goes from the welcome to the form for the customer's own data. */
async function beginSignUp(page: Page, email = eva.email) {
  // Starts from the welcome, so the page must not be signed in. It ends when the second step
  // shows, before any of its fields is touched.
  await page.goto(shop.url());
  await page.getByRole('link', { name: 'Registrarme' }).click();
  await field(page, 'Correo electrónico').fill(email);
  await press(page, 'Continuar');
  await see(page, 'Paso 2 de 3');
}

async function agree(page: Page) {
  // Both actions toggle, so the boxes must be clear beforehand. One is ticked by the keyboard and
  // the other by a click, which covers both ways.
  await page.getByRole('checkbox', { name: /^Acepto los términos/ }).press('Space');
  await page.getByRole('checkbox', { name: /^Autorizo el tratamiento/ }).click();
}

async function introduce(page: Page) {
  await field(page, 'Nombres').fill(eva.firstName);
  await field(page, 'Apellidos').fill(eva.lastName);
  await field(page, 'Número de documento').fill(eva.document);
  await field(page, 'Celular').fill(eva.homePhone);
  await birthDate(page).fill('1990-05-12');
  // The consents come before the button, which leads no further without them.
  await agree(page);
  await press(page, 'Continuar');
}

async function choosePassword(page: Page, code: string, password: string) {
  // Fills the three fields and sends nothing, so that callers can spoil one of them or choose the
  // button.
  await field(page, 'Código de acceso').fill(code);
  await field(page, 'Contraseña nueva').fill(password);
  await field(page, 'Repite la contraseña').fill(password);
}

/** Pays for the rice that she had in her cart as a guest. */
async function buy(page: Page) {
  // The guest's cart must have come along before the payment starts.
  await storeHas(page, { Arroz: 1 });
  await press(page, /^Carrito, /);
  await press(page, 'Ir a pagar');
  await press(page, 'Continuar al pago');
  await payInCash(page);
  const [order] = await shop.control('GET', 'orders');
  // The document is typed during the sign-up and not at the checkout, so finding it in the order
  // shows that the profile reached it.
  assert.equal(order.clientProfileData.document, eva.document);
}

test('a guest signs up one evening on a bad connection, closes the app meanwhile, and buys', async () => {
  let page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });
  const devTools = await page.context().newCDPSession(page);
  // Needs the browser's own protocol, because the page exists already. The time zone decides which
  // day it is for the customer.
  await devTools.send('Emulation.setTimezoneOverride', { timezoneId: 'America/Bogota' });

  // Half past eight in the evening in Bogotá is 01:30 on 3 March in UTC. A date handled in the
  // wrong zone would therefore be a day off.
  await page.clock.setFixedTime('2026-03-02T20:30:00-05:00');
  await beginSignUp(page, 'eba@example.co');
  // Sent with nothing filled in, to see the message about the terms.
  await press(page, 'Continuar');
  await see(page, 'Para continuar acepta los términos y condiciones');
  await field(page, 'Nombres').fill(eva.firstName);
  await field(page, 'Apellidos').fill(eva.lastName);
  // The dots must be gone when the profile is compared at the end: 52.000.111 has to arrive as
  // 52000111.
  await field(page, 'Número de documento').fill('52.000.111');
  // A number as copied from a contact, with invisible direction marks, country code, brackets and
  // hyphen. It has to arrive as 3001112233.
  await field(page, 'Celular').fill('\u202a+57 (300) 111-2233\u202c');
  await birthDate(page).fill('1990-05-12');
  await agree(page);

  // She has mistyped her address, and needn't say the rest again.
  await page.goBack();
  await field(page, 'Correo electrónico').fill(eva.email);
  await press(page, 'Continuar');
  assert.equal(await field(page, 'Nombres').inputValue(), eva.firstName);
  // The data is kept on the way back, but the consents have to be given again.
  await agree(page);
  // No code can be requested until the fault is deleted, so the customer stays on this step with a
  // message.
  await shop.control('POST', 'faults', { match: 'registration/code', kind: 'drop' });
  await press(page, 'Continuar');
  await hear(page, 'Ocurrió un error. Por favor, intenta de nuevo.');
  await shop.control('DELETE', 'faults');

  await page.close();
  // A new page stands for an app that was closed. The birth date must be filled in though nothing
  // had been sent with success.
  page = await shop.open();
  await beginSignUp(page);
  assert.equal(await birthDate(page).inputValue(), '1990-05-12');
  await agree(page);
  await press(page, 'Continuar');
  await page.waitForURL('**/vtex-auth-third-step');
  // Any code but the mailed one will do here, and 1 is too short to be it by chance.
  await choosePassword(page, '1', 'Mango-42');
  await press(page, 'Crear cuenta');
  await see(page, 'El código de acceso es incorrecto. Revisa e ingrésalo nuevamente.');
  await page.reload();
  // The code from the mail must still be good after a wrong attempt and a reload.
  await choosePassword(page, await readCode(shop), 'Mango-42');
  // One character short of the first password, so the two differ.
  await field(page, 'Repite la contraseña').fill('Mango-4');
  await press(page, 'Crear cuenta');
  await see(page, 'Las contraseñas no coinciden.');
  await field(page, 'Repite la contraseña').fill('Mango-42');
  await press(page, 'Crear cuenta');
  await isKnown(page, eva.firstName);

  // The birth date is taken out and cut to its first ten characters, the day, because the platform
  // may add a time to it.
  const { birthDate: day, ...profile } = await profileOf(eva.email);
  assert.deepEqual([profile, day.slice(0, 10)], [eva, '1990-05-12']);
  await see(page, home.street);
  await buy(page);
});

test('a guest signs up with a code of the outside provider alone, and buys', async () => {
  const page = await openWithAddress(shop);
  await onCard(page, 'add', 'Arroz').click();
  await storeHas(page, { Arroz: 1 });
  await page.goto(`${shop.url()}/auth/signup/auth-cero-first-step`);
  await field(page, 'Correo electrónico').fill(eva.email);
  await press(page, 'Continuar');
  // This flow asks for the same data, but for a code alone and no password.
  await introduce(page);
  await page.waitForURL('**/auth-cero-third-step');
  await field(page, 'Código de acceso').fill(await readCode(shop));
  await press(page, 'Crear cuenta');
  await isKnown(page, eva.firstName);

  await buy(page);
});

test('a sign-up that asks for an address alone mails one code, also to who closes the app over their mail', async () => {
  await publishByOtherHands(shop);
  // The addresses in the order in which the mails were sent; a repeated request would show as an
  // additional entry.
  const mailsTo = async () => (await shop.control('GET', 'mails')).map(({ to }: any) => to);
  const giveAddress = async (page: Page, email: string) => {
    await field(page, 'Correo electrónico').fill(email);
    await press(page, 'Continuar');
    await field(page, 'Código de acceso').waitFor();
  };

  let page = await shop.open('/auth/signup/vtex-auth/step-first');
  // The answer to the request for a code gets lost.
  await shop.control('POST', 'faults', { match: 'registration/code', kind: 'lose-answer' });
  // The platform does the work and mails the code, but the app doesn't learn of it. It must show
  // the step for the code all the same.
  await giveAddress(page, eva.email);
  await hear(page, 'Ocurrió un error. Por favor, intenta de nuevo.');
  await button(page, 'Reenviar código').waitFor();
  await page.close();
  await shop.control('DELETE', 'faults');
  // Opened without a path, so the app itself has to return to the step where the code is entered.
  page = await shop.open();
  await button(page, 'Reenviar código').waitFor();
  // One entry proves that neither the lost answer nor the restart caused a second mail.
  assert.deepEqual(await mailsTo(), [eva.email]);
  await choosePassword(page, await readCode(shop), 'Mango-42');
  await press(page, 'Crear cuenta');
  await page.waitForURL('**/home');
  await signOut(page);

  await page.goto(`${shop.url()}/auth/signup/auth-cero-first-step`);
  await giveAddress(page, 'lea@example.co');
  // Going back to give another address has to send a new code, to leo, in addition to the one for
  // lea.
  await page.goBack();
  await giveAddress(page, 'leo@example.co');
  // Repeats the look, since the mail may be registered after the step is shown.
  await eventually(async () =>
    assert.deepEqual(await mailsTo(), [eva.email, 'lea@example.co', 'leo@example.co']),
  );
  await page.reload();
  await field(page, 'Código de acceso').fill(await readCode(shop));
  await press(page, 'Crear cuenta');
  await page.waitForURL('**/home');
  // Eva, lea and leo got one mail each; the reload before the last step must not have added a
  // fourth.
  assert.equal((await mailsTo()).length, 3);
});

testTwice(shop, 'a sign-up with the platform’s own service takes four steps', async () => {
  const page = await shop.open('/auth/signup/first-step');
  await field(page, 'Correo electrónico').fill(eva.email);
  await press(page, 'Continuar');
  await introduce(page);
  await page.waitForURL('**/third-step');
  // The app starts anew.
  await page.goto(shop.url());
  // The welcome has to give way to the step that was left, with no link pressed.
  await page.waitForURL('**/third-step');
  await field(page, 'Código de acceso').fill(await readCode(shop));
  await press(page, 'Continuar');
  await page.waitForURL('**/fourth-step');
  // Here the password has a step of its own, after the code was accepted in the third.
  await field(page, 'Contraseña nueva').fill('Mango-42');
  await field(page, 'Repite la contraseña').fill('Mango-42');
  await press(page, 'Guardar y entrar');
  await isKnown(page, eva.firstName);
  const { birthDate: day, ...profile } = await profileOf(eva.email);
  assert.deepEqual([profile, day.slice(0, 10)], [eva, '1990-05-12']);
});

test('what the platform refuses of a sign-up is corrected among the customer’s data', async () => {
  const page = await shop.open();
  await beginSignUp(page);
  await introduce(page);
  await page.waitForURL('**/vtex-auth-third-step');
  // Set after the code was requested, so it strikes when the account is created and the data is to
  // be saved.
  await shop.control('POST', 'faults', { match: 'updateProfile', kind: 'refuse' });
  await choosePassword(page, await readCode(shop), 'Mango-42');
  await press(page, 'Crear cuenta');
  // The account exists and the customer is in, even though the platform turned down their data.
  await isKnown(page, eva.firstName);

  await page.goto(`${shop.url()}/my-account/customer`);
  const document = field(page, 'Número Documento');
  // The form must show the document that was typed at the sign-up, so that the customer corrects
  // it and needn't begin again.
  assert.equal(await document.inputValue(), eva.document);
  await document.fill('52000112');
  await page.getByRole('checkbox', { name: /^Acepto la Política/ }).click();
  await page.getByRole('checkbox', { name: /^Acepto los Términos/ }).click();
  await press(page, 'Guardar cambios');
  await hear(page, 'Los cambios en tu datos se guardaron correctamente.');
  // Asks the platform and not the page, to see that the correction was stored.
  assert.equal((await profileOf(eva.email)).document, '52000112');
});

test('who comes back finds what they have said, and nobody else on the same phone', async () => {
  const page = await shop.open();
  await beginSignUp(page);
  // Typed but never sent: what is remembered must not depend on pressing the button.
  await field(page, 'Nombres').fill(eva.firstName);
  // The same address finds Eva again; with another address on the same phone the field must be
  // empty.
  for (const [email, said] of [
    [eva.email, eva.firstName],
    ['luis@example.co', ''],
  ]) {
    await beginSignUp(page, email);
    assert.equal(await field(page, 'Nombres').inputValue(), said);
  }
});

test('a forgotten password is replaced, with a second code after the first has expired', async () => {
  const ana = { email: 'ana@example.co', password: 'Mango-42', firstName: 'Ana' };
  await shop.control('POST', 'customers', ana);
  const page = await shop.open('/auth/signin/vtex-auth');
  await page.getByRole('link', { name: '¿Olvidaste tu contraseña?' }).click();
  await field(page, 'Correo electrónico').fill('nadie@example.co');
  await press(page, 'Enviar código');
  await see(page, 'El correo electrónico no se encuentra registrado en Norvanta.');
  await field(page, 'Correo electrónico').fill(ana.email);
  // Installed before the code is requested, so that the wait for sending another one runs on the
  // test's clock.
  await page.clock.install();
  await press(page, 'Enviar código');

  await page.waitForURL('**/vtex-auth-password-validate-otp');
  // Deleting the codes stands for their expiry. The mail remains, so readCode below still finds a
  // code, which is no longer valid.
  await shop.control('DELETE', 'codes');
  // Without a capital letter, the password is refused before the code matters; the next attempt
  // mends that and fails on the code.
  await choosePassword(page, await readCode(shop), 'papaya-43');
  await press(page, 'Cambiar contraseña');
  await see(page, 'Debe contener al menos una letra mayúscula.');
  await choosePassword(page, await readCode(shop), 'Papaya-43');
  await press(page, 'Cambiar contraseña');
  await see(page, 'El código de acceso es incorrecto. Revisa e ingrésalo nuevamente.');
  // Moves the page's clock on by a minute, after which another code can be requested, without the
  // test waiting that long.
  await page.clock.runFor(60_000);
  await press(page, 'Reenviar código');
  // Two mails must be there before the code is read, or the expired one could be taken again.
  await eventually(async () => assert.equal((await shop.control('GET', 'mails')).length, 2));
  await field(page, 'Código de acceso').fill(await readCode(shop));
  await press(page, 'Cambiar contraseña');
  await isKnown(page, ana.firstName);

  await signOut(page);
  const old = { login: ana.email, password: ana.password };
  // The old password has to be refused by the service itself, while the line below shows that the
  // new one works.
  assert.ok((await post('/v1/api/authservice/password/validate', old)).error);
  await isKnown(await signIn(shop, ana.email, 'Papaya-43'), ana.firstName);
});
