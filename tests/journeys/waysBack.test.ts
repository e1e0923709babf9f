import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { findBarriers } from './audit';
import { eventually } from './eventually';
import { openShop } from './shop';
import { button, field, openHome, press, restartAtHome, signIn } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

const search = (page: Page) => press(page, 'Encuentra todo lo que necesitas');
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const path = (page: Page) => new URL(page.url()).pathname;

const waysBack = {
  "the browser's button": (page: Page) => page.goBack(),
  Escape: (page: Page) => page.keyboard.press('Escape'),
};

for (const [way, goBack] of Object.entries(waysBack)) {
  test(`${way} closes one thing at a time and leaves the screen where it is`, async () => {
    const page = await openHome(shop);
    await search(page);
    await press(page, 'Escanear un código de barras');
    await dialog(page, 'Escanear Producto').waitFor();
    await goBack(page);
    await dialog(page, 'Buscar').waitFor();
    await goBack(page);
    await dialog(page, 'Buscar').waitFor({ state: 'detached' });
    assert.equal(path(page), '/home');

    await page.getByRole('tab', { name: 'Categorías' }).click();
    await press(page, 'Supermercado');
    await press(page, 'Desayuno');
    await heading(page, 'Desayuno').waitFor();
    await goBack(page);
    await heading(page, 'Supermercado').waitFor();
    await goBack(page);
    await heading(page, 'Categorías').waitFor();
    assert.equal(path(page), '/home/categories');
  });
}

test('the home is as far down as it was, also where the browser has forgotten it', async () => {
  const page = await openHome(shop);
  await page.addInitScript(() => {
    const value = `${navigator.userAgent} Firefox/153.0`;
    Object.defineProperty(navigator, 'userAgent', { value });
  });
  await restartAtHome(page);
  const shelf = page.getByRole('heading', { name: 'Supermercado', exact: true });
  await shelf.scrollIntoViewIfNeeded();
  await settle(page);
  const place = (await shelf.boundingBox())!.y;
  const list = await shelf.evaluateHandle((element) => {
    let each: Element = element;
    while (each.scrollTop === 0) each = each.parentElement!;
    return each;
  });

  await page.getByRole('link', { name: 'Ver todas, Supermercado' }).click();
  await page.waitForURL('**/plp-search/**');
  // What was out of the page isn't scrolled any more, as it happens in Firefox to what is hidden.
  await list.evaluate((element) => element.replaceWith(element));
  await page.goBack();
  await page.waitForURL('**/home');
  await eventually(async () => assert.equal((await shelf.boundingBox())?.y, place));
});

test('one step leaves a search, however often it was another one', async () => {
  const page = await openHome(shop);
  for (const term of ['arroz', 'leche', 'pan']) {
    await search(page);
    await field(page, 'Buscar productos').fill(term);
    await field(page, 'Buscar productos').press('Enter');
    await page.waitForURL(`**/plp-search/?term=${term}`);
    await dialog(page, 'Buscar').waitFor({ state: 'detached' });
  }
  await press(page, 'Volver');
  await page.waitForURL('**/home');
});

test('what was closed otherwise takes no press of the button, and the way forward stays', async () => {
  // A signed-in customer, because guests get an invitation on the home at any moment.
  const [email, password] = ['ana@example.co', 'Mango-42'];
  await shop.control('POST', 'customers', { email, password });
  const page = await signIn(shop, email, password);
  await page.goto(`${shop.url()}/terminos-y-condiciones`);
  await page.goto(`${shop.url()}/home`);
  await search(page);
  await press(page, 'Volver');
  await dialog(page, 'Buscar').waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: 'Categorías' }).click();
  await page.waitForURL('**/home/categories');

  await page.goBack();
  await page.waitForURL('**/home');
  await page.goForward();
  await heading(page, 'Categorías').waitFor();
  await page.goBack();
  await page.waitForURL('**/home');
  await page.goBack();
  await page.waitForURL('**/terminos-y-condiciones');
});

test('what opens over a screen keeps nobody out', async () => {
  const page = await openHome(shop);
  await search(page);
  // A little beside the small button, as on a phone.
  await button(page, 'Escanear un código de barras').click({ position: { x: -8, y: -8 } });
  await dialog(page, 'Escanear Producto').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.goto(`${shop.url()}/plp-search/supermercado`);
  for (const name of [/^Organizar por/, 'Para y Compara']) {
    await press(page, name);
    await page.getByRole('dialog', { name }).waitFor();
    assert.deepEqual(await findBarriers(page), []);
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
});

test('with the keyboard alone one goes on where something was chosen', async () => {
  const page = await openHome(shop);
  const choose = async (open: RegExp, choice: Locator) => {
    await button(page, open).press('Enter');
    await choice.press('Enter');
    await button(page, open).and(page.locator(':focus')).waitFor();
  };
  await page.goto(`${shop.url()}/plp-search/supermercado`);
  await choose(/^Organizar por/, page.getByRole('radio', { name: 'Menor precio' }));
  await page.goto(`${shop.url()}/geo/address`);
  await button(page, 'Agregar dirección').press('Enter');
  await choose(/^Departamento/, button(page, 'Antioquia'));
  await choose(/^Ciudad/, button(page, 'Abejorral'));
});
