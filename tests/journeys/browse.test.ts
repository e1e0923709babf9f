import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { openShop } from './shop';
import { awaitInvitation, confirm, enterAddress, enterExpress, openHome } from './shopper';
import { hear, settle } from './watchPage';

const shop = openShop();

/** The cards of products: the buttons with a price. */
const cards = (page: Page) => page.getByRole('button').filter({ hasText: '$' });

/** The variables of the searches that reached the store. */
async function searches(): Promise<any[]> {
  const log: any[] = await shop.control('GET', 'log');
  return log.filter(({ field }) => field === 'productSearch').map(({ variables }) => variables);
}

/** A list waits for its advertisements for a second only, and a busy machine can take longer. */
const awaitAdvertisements = (page: Page) =>
  eventually(async () => {
    await settle(page);
    if (await page.getByText('Patrocinado').first().isVisible()) return;
    await page.reload();
    assert.fail('no product is advertised');
  });

test('from the home through the menu to a list, which is sorted and remembers its place', async () => {
  const page = await openHome(shop);
  await cards(page).first().waitFor();

  await page.getByRole('tab', { name: 'Categorías' }).click();
  await page.getByRole('button', { name: 'Supermercado' }).click();
  await page.getByRole('button', { name: 'Desayuno' }).click();
  await page.getByRole('link', { name: /Ver todas.*Lácteos/ }).click();
  await page.getByRole('heading', { name: 'Lácteos' }).waitFor();
  await page.getByText(/Mostrando \d+ productos/).waitFor();
  await awaitAdvertisements(page);

  await page.getByRole('button', { name: /Organizar por/ }).click();
  await page.getByRole('radio', { name: 'Menor precio' }).click();
  await page.getByText('Menor precio').waitFor();
  await settle(page);
  const sorted = (await searches()).filter(({ orderBy }) => orderBy === 'OrderByPriceASC');
  assert.equal(sorted[0]?.from, 0);

  const count = (await searches()).length;
  await cards(page).first().click();
  await page.getByText('Vendido por').waitFor();
  await page.goBack();
  await cards(page).first().waitFor();
  await settle(page);
  assert.equal((await searches()).length, count);
});

test('only what was searched for is advertised', async () => {
  const page = await shop.open('/plp-search/?term=arroz');
  await awaitAdvertisements(page);
  for (const text of await cards(page).allInnerTexts()) assert.match(text, /arroz/i);
});

test('three letters suggest products, and what was searched is found again', async () => {
  const page = await openHome(shop);
  await page.getByRole('button', { name: 'Encuentra todo lo que necesitas' }).click();
  const terms = page.getByText('Los más buscados');
  await terms.waitFor();
  const field = page.getByPlaceholder('Encuentra todo lo que necesitas');
  await shop.control('POST', 'faults', { match: 'productSuggestions', kind: 'delay', ms: 3000 });
  await field.fill('arr');
  await page.getByRole('dialog').getByRole('progressbar', { name: 'Cargando' }).waitFor();
  const place = await terms.boundingBox();
  await page.getByText('Productos relacionados').waitFor();
  assert.deepEqual(await terms.boundingBox(), place, 'the terms moved under the finger');
  await shop.control('DELETE', 'faults');
  await field.fill('café & té 100%');
  await field.press('Enter');
  await page.getByRole('heading', { name: 'Café & té 100%' }).waitFor();
  await eventually(async () => assert.equal((await searches()).at(-1).fullText, 'café & té 100%'));

  await page.getByRole('button', { name: 'Encuentra todo lo que necesitas' }).click();
  await page.getByText('Búsquedas recientes').waitFor();
  await page.getByRole('link', { name: 'café & té 100%' }).waitFor();
});

test('the search of the express store finds its own products, and each way to them the same ones', async () => {
  await shop.control('PUT', 'express', { hours: { start: '00:00', end: '00:00' } });
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await awaitInvitation(page);
  await enterExpress(page);
  await cards(page).first().waitFor();
  await page.goto(`${shop.url()}/vrumo/plp-search/?term=leche`);
  const bar = page.getByRole('button', { name: 'Busca por producto, subcategoría…' });
  await bar.click();
  await page.getByRole('link', { name: 'Cerveza' }).click();
  await page.getByRole('heading', { name: 'Cerveza' }).waitFor();

  await bar.click();
  const search = page.getByRole('dialog', { name: 'Buscar' });
  await search.getByRole('textbox').fill('café & té');
  const all = search.getByRole('button', { name: /^Ver los \d+ productos$/ });
  const [count] = (await all.innerText()).match(/\d+/)!;
  await all.click();
  await hear(page, `Mostrando ${count} productos`);
  await page.getByRole('heading', { name: 'Café & té' }).waitFor();
  const asked = (await searches()).slice(-2);
  const expected = { fullText: 'café & té', salesChannel: '5' };
  assert.deepEqual(
    asked.map(({ fullText, salesChannel }) => ({ fullText, salesChannel })),
    [expected, expected],
  );
});

test('a list of a thousand products grows without end, each in it once, and few are mounted', async () => {
  const page = await shop.open('/plp-search/libros');
  await cards(page).first().waitFor();
  const seen = new Set<string>();
  let most = 0;
  await page.mouse.move(180, 400);
  await eventually(async () => {
    const names = await cards(page).allInnerTexts();
    for (const name of names) seen.add(name);
    most = Math.max(most, names.length);
    await page.mouse.wheel(0, 900);
    assert.ok(seen.size > 150, `the list ended after ${seen.size} products`);
  });
  assert.ok(most < 40, `${most} cards were mounted`);

  const windows = (await searches()).map(({ from }) => from);
  assert.deepEqual(windows, [...new Set(windows)], 'a part was asked for twice');
});

test('a list asks for nothing more while another screen covers it', async () => {
  const page = await shop.open('/plp-search/libros');
  await cards(page).first().waitFor();
  await settle(page);
  await shop.control('POST', 'faults', { match: 'productSearch', kind: 'delay', ms: 60_000 });
  const isAsked = page.waitForRequest((request) => !!request.postData()?.includes('productSearch'));
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 9000);
  await isAsked;
  await page.getByRole('button', { name: /^Carrito/ }).click();
  await page.getByText('Tu carrito está vacío').waitFor();
  await shop.control('DELETE', 'faults');
  await settle(page);
  assert.equal((await searches()).length, 2);
});

test('a connection that is lost never reads as an empty shelf or list', async () => {
  await shop.control('POST', 'faults', { match: 'productSearch', kind: 'lose-answer' });
  const page = await shop.open('/plp-search/supermercado');
  await page.getByText('Se produjo un error inesperado').waitFor();
  assert.equal(await page.getByText('No encontramos ningún producto').count(), 0);
  await shop.control('DELETE', 'faults');
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await cards(page).first().waitFor();

  await page.goto(`${shop.url()}/plp-search/?term=xyzzy`);
  await page.getByText('No encontramos ningún producto').waitFor();
});

test('a phone’s browser that shows all twice as large has room for each button', async () => {
  const page = await shop.open('/plp-search/libros');
  await page.setViewportSize({ width: 180, height: 320 });
  const boxOf = async (name: RegExp) =>
    (await page.getByRole('button', { name }).last().boundingBox())!;
  await cards(page).first().waitFor();
  const compare = await boxOf(/^Para y Compara/);
  const sort = await boxOf(/^Organizar por/);
  assert.ok(compare.y + compare.height <= sort.y, 'one button lies over the other');

  await page.goto(`${shop.url()}/product/panela-cuadrada-panelaura-x-1-kg/p`);
  assert.ok((await boxOf(/^Agregar Panela cuadrada/)).width > 100);
});
