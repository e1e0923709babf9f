/*
 * Fills in the form of personal data and checks what the store keeps of it: on the way to paying,
 * on joining the loyalty programme or declining it, when answers get lost, when two phones change
 * the same customer, and when the document is somebody else's. `open` creates the customer and
 * signs in, `introduce` fills in the form by means of `tick` and `choose`, and each test adds what
 * its case needs. Where it matters what was sent, the store's log is read and compared by method
 * and path, as in the faults.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { findBarriers } from './audit';
import { checkout } from './paying';
import { openShop } from './shop';
import {
  confirm,
  enterAddress,
  field,
  fillCart,
  orderForm,
  press,
  readCode,
  see,
  signIn,
} from './shopper';
import { testTwice } from './testTwice';
import { hear } from './watchPage';

const shop = openShop();

const ana = { email: 'ana@example.co', password: 'Mango-42' };
/**
 * A customer whose form is complete, for tests that change a single field of it.
 */
const ofMember = {
  firstName: 'Ana María',
  lastName: 'Ruiz',
  documentType: 'CC',
  document: '1020456789',
  homePhone: '3001112233',
  birthDate: '1990-05-12',
  billingStreet: 'Calle 10 # 43-12',
  billingCity: '05001',
  isMember: true,
};

/**
 * `facts` come after Ana's own, so they can add to her data or replace it.
 */
async function open(facts: object = {}): Promise<Page> {
  await shop.control('POST', 'customers', { ...ana, ...facts });
  const page = await signIn(shop, ana.email, ana.password);
  return page;
}

const tick = (page: Page, name: RegExp) => page.getByRole('checkbox', { name }).click();
/**
 * The button is found by the name and the colon that it begins with, whatever follows them. The
 * name goes into the pattern as it is, so it mustn't contain signs that mean something there.
 */
async function choose(page: Page, name: string, option: string | RegExp) {
  await press(page, new RegExp(`^${name}:`));
  await press(page, option);
}

/** Fills in all required fields by the keyboard. */
async function introduce(page: Page) {
  await field(page, 'Nombres').click();
  // Only the first field is clicked, so Enter has to carry the focus on from field to field. The
  // document is typed with dots, and the test of identity expects it back as 1020456789.
  for (const text of ['Ana María', 'Ruiz', '', '1.020.456.789']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await choose(page, 'Tipo de documento', /^\(CC\)/);
  await field(page, 'Número de celular').fill('3001112233');
  await tick(page, /^Acepto la Política/);
  await tick(page, /^Acepto los Términos/);
}

testTwice(shop, 'a customer without a document is led to say it, and pays', async () => {
  const page = await open();
  await page.goto(`${shop.url()}/geo/address`);
  await enterAddress(page);
  await confirm(page);
  await fillCart(shop, (await orderForm(page)).orderFormId, '192785732');
  await page.goto(`${shop.url()}/cart/customer`);
  await press(page, 'Ir a pagar');
  await hear(page, 'Debes completar tus datos para continuar');

  await introduce(page);
  // Two fields are named and the others counted, four in all. They belong to the programme: after
  // the answer 'No' the form can be saved without them.
  await see(page, 'Falta: departamento, ciudad y 2 más');
  await page.getByRole('radio', { name: 'No' }).click();
  await press(page, 'Guardar cambios');
  await hear(page, 'Los cambios en tu datos se guardaron correctamente.');
  await page.waitForURL('**/home/my-profile');

  // The same button that sent the customer to the form now leads on to the payment.
  await page.goto(`${shop.url()}/cart/customer`);
  await press(page, 'Ir a pagar');
  await press(page, 'Continuar al pago');
  await checkout(page).getByText(ana.email).waitFor();
});

test('who joins the loyalty programme is welcomed before the screen is left', async () => {
  const page = await open();
  await page.goto(`${shop.url()}/my-account/customer`);
  await see(page, 'Aún no eres Cliente Puntos Norvanta');
  assert.deepEqual(await findBarriers(page), []);
  await introduce(page);
  await choose(page, 'Departamento', 'Amazonas');
  await choose(page, 'Ciudad', 'Leticia');
  await field(page, 'Dirección de contacto').fill('Calle 8 # 9-10');
  await tick(page, /^He leído/);

  // The method and path pick out the address alone, so the personal data is saved before it. The
  // second press then has only to bring the address through.
  await shop.control('POST', 'faults', { match: 'PUT /v1/api/userservice/billing', kind: 'error' });
  await press(page, 'Guardar cambios');
  await see(page, 'Guardamos tus datos, pero no tu dirección.');
  await shop.control('DELETE', 'faults');
  await press(page, 'Guardar cambios');
  await see(page, '¡Ya eres Cliente Puntos Norvanta!');
  // The welcome stands on the form's own screen, and only closing it leads on to the profile.
  assert.equal(new URL(page.url()).pathname, '/my-account/customer');
  await press(page, 'Cerrar');
  await page.waitForURL('**/home/my-profile');
});

test('who doesn’t want to be a member saves no address, not even by the second press', async () => {
  const page = await open();
  const personalData = 'POST /v1/api/userservice/personal-data';
  await shop.control('POST', 'faults', { match: personalData, kind: 'miss' });
  await page.goto(`${shop.url()}/my-account/customer`);
  await see(page, 'Aún no eres Cliente Puntos Norvanta');
  await introduce(page);

  // The programme knows them from the first press, whose answer gets lost.
  const match = 'PUT /v1/api/userservice/personal-data';
  // The fault stands until it is deleted, so the first press can't learn that its data was saved.
  await shop.control('POST', 'faults', { match, kind: 'lose-answer' });
  await press(page, 'Guardar cambios');
  await see(page, 'Guardamos tu nombre, documento y celular.');
  await shop.control('DELETE', 'faults');
  await press(page, 'Guardar cambios');
  await page.waitForURL('**/home/my-profile');
  const log: any[] = await shop.control('GET', 'log');
  // Keeps the path of each PUT and drops other requests, since an empty array adds nothing in
  // `flatMap`.
  const saved = log.flatMap(({ method, path }) => (method === 'PUT' ? path : []));
  // As a set, repeated saves of the personal data count once, while a PUT to another path, such as
  // that of the address, would fail here.
  assert.deepEqual(new Set(saved), new Set(['/v1/api/userservice/personal-data']));
});

test('a birth date that is chosen in the evening is the same day ever after', async () => {
  const page = await open({ ...ofMember, isMember: false });
  const session = await page.context().newCDPSession(page);
  // Bogotá is five hours behind UTC. Read as midnight in UTC, 1991-01-01 would be 31 December
  // 1990, 19:00 there, and the form would show the day before.
  await session.send('Emulation.setTimezoneOverride', { timezoneId: 'America/Bogota' });
  // At 20:30 in Bogotá it is already 01:30 on 3 March in UTC, so a date that takes its hour from
  // the clock would move on by a day when it is converted.
  await page.clock.setFixedTime('2026-03-02T20:30:00-05:00');
  await page.goto(`${shop.url()}/my-account/customer`);
  await see(page, '12/05/1990');
  await page.getByLabel('Fecha de nacimiento').fill('1991-01-01');
  await see(page, '01/01/1991');
  await tick(page, /^Acepto la Política/);
  await tick(page, /^Acepto los Términos/);
  await tick(page, /^He leído/);

  // The platform saves it, and its answer gets lost.
  const match = 'PUT /v1/api/userservice/personal-data';
  await shop.control('POST', 'faults', { match, kind: 'lose-answer', times: 1 });
  await press(page, 'Guardar cambios');
  await press(page, 'Cerrar');
  await page.goto(`${shop.url()}/my-account/customer`);
  await see(page, '01/01/1991');
  const log: any[] = await shop.control('GET', 'log');
  const saved = log.filter(({ method, path }) => `${method} ${path}` === match);
  // The data may be sent more than once after a lost answer; a set of one date means that each of
  // these requests carried the same day.
  assert.deepEqual(
    new Set(saved.map(({ variables }) => variables.birthdate)),
    new Set(['1991-01-01']),
  );
});

test('a form that stands open saves what was entered there, and leaves what another phone has changed', async () => {
  const enter = async (page: Page, name: string, text: string) => {
    await field(page, name).fill(text);
    await press(page, 'Guardar cambios');
    await page.waitForURL('**/home/my-profile');
  };
  const page = await open(ofMember);
  // The form is loaded before the other phone changes the number, so it goes on holding the old
  // one, 3001112233.
  await page.goto(`${shop.url()}/my-account/customer`);
  await see(page, 'Eres Cliente Puntos Norvanta');
  await shop.visitEach(['another phone'], async (_, openPage) => {
    // `signIn` gets a shop whose `open` leads to the page of this visit, so the other phone signs
    // in there and the first page stays as it is.
    const other = await signIn(
      { ...shop, open: (path = '/') => openPage(path) },
      ana.email,
      ana.password,
    );
    await other.goto(`${shop.url()}/my-account/customer`);
    await enter(other, 'Número de celular', '3114445566');
  });
  // Saving the whole form would bring back the old number; only the address that was entered here
  // may change.
  await enter(page, 'Dirección de contacto', 'Calle 8 # 9-10');

  await page.goto(`${shop.url()}/my-account/customer`);
  await see(page, 'Eres Cliente Puntos Norvanta');
  assert.equal(await field(page, 'Número de celular').inputValue(), '3114445566');
  assert.equal(await field(page, 'Dirección de contacto').inputValue(), 'Calle 8 # 9-10');
});

test('data that could not be loaded is no empty form', async () => {
  const page = await open(ofMember);
  await shop.control('POST', 'faults', { match: 'userservice/personal-data', kind: 'error' });
  await page.goto(`${shop.url()}/my-account/customer`);
  // An empty form could be taken for the customer's data and saved over it, so the failure has to
  // be said instead.
  await see(page, 'No pudimos cargar tus datos');
  await shop.control('DELETE', 'faults');
  await press(page, 'Volver a intentar');
  await see(page, 'Eres Cliente Puntos Norvanta');
  assert.equal(await field(page, 'Nombres').inputValue(), 'Ana María');
  assert.deepEqual(await findBarriers(page), []);
});

test('who must prove their identity keeps what they have entered', async () => {
  const { document, documentType } = ofMember;
  // The document already belongs to a holder with another e-mail address, which is why saving it
  // asks for proof.
  const holder = { document, documentType, email: 'casa@example.co', firstName: 'Ana María' };
  await shop.control('POST', 'holders', holder);
  const page = await open();
  await page.goto(`${shop.url()}/my-account/customer`);
  await introduce(page);
  await choose(page, 'Género', 'Femenino');
  await page.getByRole('radio', { name: 'No' }).click();
  await press(page, 'Guardar cambios');
  await see(page, 'Verificación de identidad');
  const panel = page.getByRole('dialog');
  await panel.getByRole('button', { name: 'Cerrar' }).last().click();
  await see(page, 'Para guardar tus cambios, confirma que el documento es tuyo o corrígelo.');
  // Closing the panel gives up the proof and not the form: the number can still be corrected, and
  // saving again asks once more.
  assert.ok(await field(page, 'Número Documento').isEditable());

  await press(page, 'Guardar cambios');
  // The form behind has a button that begins with the same words, so the search is kept to the
  // panel.
  await panel.getByRole('button', { name: /^Tipo de documento/ }).click();
  await panel.getByRole('button', { name: /^\(CC\)/ }).click();
  await panel.getByRole('textbox').fill(document);
  await panel.getByRole('button', { name: 'Continuar' }).click();
  await see(page, 'Reenviar código');
  // The code is read only once the panel offers to send it again, because before that there may be
  // none.
  await panel.getByRole('textbox').fill(await readCode(shop));
  await panel.getByRole('button', { name: 'Continuar' }).click();
  await see(page, 'Eres Cliente Puntos Norvanta');
  assert.equal(await field(page, 'Número Documento').inputValue(), document);
  // The holder was created without a phone number or a gender, so this number and the choice below
  // can only be what was entered before the proof.
  assert.equal(await field(page, 'Número de celular').inputValue(), '3001112233');
  await see(page, 'Femenino');
});
