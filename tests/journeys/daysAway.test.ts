import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { idOf } from '../../store-server/catalog/idOf';
import { slugOf } from '../../store-server/catalog/slugOf';
import { eventually } from './eventually';
import { openShop } from './shop';
import { awaitInvitation, member, onCard, passMinutes, see, signIn, turnApp } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

/** The card of a product, whatever that costs by now. */
const card = (page: Page, name: string) =>
  page.getByRole('button').filter({ hasText: name }).first();

/** Opens the app on a phone whose clock can be turned. */
async function open(path: string): Promise<Page> {
  const page = await shop.open(path);
  await page.clock.install();
  // Timers that were started before keep to the real time, so the page is loaded again.
  await page.reload();
  return page;
}

async function beAway(page: Page, minutes: number) {
  await turnApp(page, 'hidden');
  await passMinutes(shop, page, minutes);
  await turnApp(page, 'visible');
}

const offer = (name: string, values: { stock: number; price?: number }) =>
  shop.control('PUT', `stock/${idOf(`SKU ${slugOf(name)}`)}`, values);

/** How often the store was asked for goods. */
async function goodsAsked(): Promise<number> {
  const log: { field?: string; path: string }[] = await shop.control('GET', 'log');
  return log.filter(({ field = '', path }) => /^product|recommendations/.test(field + path)).length;
}

test('a home that was left for long sells at the prices of now, each shelf once somebody sees it', async () => {
  const page = await open('/home');
  await awaitInvitation(page);
  await settle(page);
  await page.mouse.move(180, 400);
  for (const way of [900, 900, -1800]) {
    await page.mouse.wheel(0, way);
    await settle(page);
  }
  const [rice, microphone] = ['Arroz integral Granavera x 500 g', 'Micrófono de karaoke Lumivento'];
  for (const name of [rice, microphone]) await offer(name, { stock: 5, price: 1230 });

  const before = await goodsAsked();
  await beAway(page, 9);
  await settle(page);
  assert.equal(await goodsAsked(), before);
  await beAway(page, 10);
  await card(page, rice).filter({ hasText: '$ 1.230' }).waitFor();
  await settle(page);
  assert.match(await card(page, microphone).innerText(), /69\.900/);
  assert.ok((await goodsAsked()) - before < 6, 'a phone that wakes up asks for all shelves');
  await page.mouse.wheel(0, 1800);
  await card(page, microphone).filter({ hasText: '$ 1.230' }).waitFor();
});

test('a press that comes just when a shelf is exchanged does nothing, and the next one does', async () => {
  const page = await open('/home');
  await awaitInvitation(page);
  await settle(page);
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 500);
  await settle(page);
  await onCard(page, 'add', 'Aceite de oliva').scrollIntoViewIfNeeded();
  await page.route('**/graphql/v1*', async (route) => {
    if (!route.request().postData()?.includes('productSearch')) return route.continue();
    const response = await route.fetch();
    const json = await response.json();
    json.data.productSearch.products.reverse();
    await route.fulfill({ response, json });
  });

  const { x, y } = (await onCard(page, 'add', 'Aceite de oliva').boundingBox())!;
  // Looks who gets a press as soon as the cards have changed.
  await page.evaluate(`new MutationObserver((_, observer) => {
    const buttons = document.elementsFromPoint(${x + 20}, ${y + 20}).map((one) => one.closest('[role=button]'));
    const name = buttons.find(Boolean)?.ariaLabel;
    if (!name || name.startsWith('Agregar Aceite de oliva')) return;
    window.pressed = buttons[0]?.ariaLabel ?? 'nothing';
    observer.disconnect();
  }).observe(document.body, { subtree: true, childList: true })`);
  await beAway(page, 10);
  await page.waitForFunction('window.pressed');
  assert.equal(await page.evaluate('window.pressed'), 'nothing');
  await settle(page);

  // Cards that come into sight later take a press at once.
  await page.evaluate(`window.deaf = [];
  new MutationObserver(() => {
    const buttons = document.elementsFromPoint(${x + 20}, ${y + 20}).map((one) => one.closest('[role=button]'));
    if (!buttons[0]) deaf.push(...buttons.flatMap((button) => button?.ariaLabel ?? []));
  }).observe(document.body, { subtree: true, childList: true })`);
  await page.mouse.move(x + 20, y - 60);
  for (const step of [250, 250, 250, 250, 250, -1250]) {
    await page.mouse.wheel(step, 0);
    await page.waitForTimeout(100);
  }
  await settle(page);
  assert.deepEqual(await page.evaluate('deaf'), []);
  // A guest is asked for their address before they buy.
  await onCard(page, 'add', 'Huevo blanco').click();
  await page.waitForURL('**/geo/address');
});

test('who has scrolled far finds the same products in the same place, as they are sold by now', async () => {
  const page = await open('/plp-search/libros');
  await settle(page);
  await page.mouse.move(180, 400);
  for (let scrolls = 0; scrolls < 6; scrolls++) {
    await page.mouse.wheel(0, 900);
    await settle(page);
  }
  const [book, other] = [
    'Aves de Providencia Germán Pinzón',
    'Canciones del Huila Estela Figueroa',
  ];
  await card(page, book).scrollIntoViewIfNeeded();
  const place = async () => (await card(page, book).boundingBox())?.y;
  const before = await place();
  await card(page, book).click();
  await see(page, /^Sku/);

  await offer(book, { stock: 5, price: 12_340 });
  await offer(other, { stock: 0 });
  await beAway(page, 2 * 24 * 60);
  await see(page, '$ 12.340');
  await page.goBack();
  await card(page, book).filter({ hasText: '$ 12.340' }).waitFor();
  await card(page, other).filter({ hasText: 'Agotado' }).waitFor();
  assert.equal(await place(), before);
});

test('raffles that were left open for days are those of today', async () => {
  await shop.control('POST', 'customers', member);
  const page = await signIn(shop, member.email, member.password);
  await page.clock.install();
  await page.goto(`${shop.url()}/my-raffles`);
  const until = page.getByText(/^Válido hasta/).first();
  const before = await until.innerText();
  await beAway(page, 40 * 24 * 60);
  await eventually(async () => assert.notEqual(await until.innerText(), before));
});

test('the day after their shop has closed, customers see what the next one sells', async () => {
  const addresses = [{ city: 'Medellín', street: 'Calle 10 # 43-12' }];
  await shop.control('POST', 'customers', { ...member, addresses });
  const page = await signIn(shop, member.email, member.password);
  await settle(page);
  await page.clock.install();
  // Goods are asked for, and answered, before the platform has named the new shop.
  await shop.control('POST', 'faults', { match: 'PATCH /api/sessions', kind: 'delay', ms: 1500 });
  for (const [path, seen] of [
    ['/home', /^Arroz/],
    ['/product/termo-de-acero-500-ml-ollaria/p', /^Sku/],
    ['/plp-search/libros', 'Agregar'],
  ] as const) {
    await shop.control('DELETE', 'shops');
    await passMinutes(shop, page, 25 * 60);
    await page.goto(shop.url() + path);
    await see(page, seen);
  }

  // So do those whose phone has kept the app open.
  await shop.control('DELETE', 'shops');
  await beAway(page, 25 * 60);
  await page.waitForTimeout(4000);
  await see(page, 'Agregar');
});
