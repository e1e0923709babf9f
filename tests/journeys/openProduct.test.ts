import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import { openShop } from './shop';
import { confirm, enterAddress, onCard, openHome, press, see } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

/** A text that can be seen: the screens below a page are still in the document. */
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).first();
const cards = (page: Page) =>
  page.getByRole('button').filter({ hasText: '$', visible: true }).filter({ hasNotText: 'Subt' });
/** Waits until the page has loaded: then a guest with an empty cart can choose a quantity, which no card offers. */
const adds = (page: Page) => onCard(page, 'more', '').waitFor();

const pesos = (amount: number) => `$\u00a0${String(amount).replace(/\B(?=(\d{3})+$)/g, '.')}`;

interface Good {
  name: string;
  price: string;
}

const slugAt = (page: Page) => /product\/([^/]+)/.exec(page.url())![1]!;

/** What the store tells of the product of a page's address. */
async function goodAt(page: Page, salesChannel = 1): Promise<Good> {
  const slug = slugAt(page);
  const query = `query ($slug: String, $salesChannel: Int) {
    product(slug: $slug, salesChannel: $salesChannel) {
      productName items { sellers { commertialOffer { Price } } }
    }
  }`;
  const answer = await fetch(`${shop.url()}/_v/private/graphql/v1`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query, variables: { slug, salesChannel } }),
  });
  const { product }: any = ((await answer.json()) as any).data;
  const price = product.items[0].sellers[0].commertialOffer.Price;
  return { name: product.productName, price: pesos(price) };
}

async function shows(page: Page, { name, price }: Good) {
  await text(page, name).waitFor();
  await text(page, price).waitFor();
}

/** Where each text and picture in sight stands. */
const places = (page: Page) =>
  page.evaluate(async () => {
    await document.fonts.ready;
    const found: Record<string, string> = {};
    for (const each of document.querySelectorAll('[dir=auto], img')) {
      const { x, y, width } = each.getBoundingClientRect();
      // A card's picture holds the place of the page's, which has the same name.
      const name =
        each.textContent?.split('\n')[0] || (each as HTMLImageElement).src?.split('/').at(-1);
      // Keeps the first place of each text, because products further down can have the same price.
      if (width && name) found[name] ??= [x, y].map(Math.round).join(' ');
    }
    return found;
  });

/** Holds back the requests for a product's page, each until its own `wait` is over. */
async function holdBack(page: Page, wait: (asked: string) => Promise<unknown>) {
  await page.route('**/graphql/v1*', async (request) => {
    const asked = request.request().postData() ?? '';
    if (asked.includes('query product(')) await wait(asked);
    await request.continue().catch(() => {});
  });
}

test('a tapped card is its page at once, and nothing moves when the rest comes', async () => {
  const kinds = {
    plain: 'arroz',
    'cheaper with a card': 'cerveza roja paramo',
    'on offer': 'aceite vegetal girasolin 3 l',
    'with a long name': 'televisor qled 55',
    'to be chosen from': 'camiseta',
  };
  await shop.visitEach(Object.entries(kinds), async ([kind, term], open) => {
    const page = await open(`/plp-search/?term=${term}`);
    await cards(page).first().waitFor();
    await settle(page);
    let letGo = () => {};
    const held = new Promise<void>((resolve) => (letGo = resolve));
    await holdBack(page, () => held);
    await cards(page).first().click();
    await page.waitForURL('**/product/**');
    await shows(page, await goodAt(page));
    await text(page, /^Vendido por/).waitFor();
    const before = await places(page);

    letGo();
    await adds(page);
    await settle(page);
    const after = await places(page);
    const kept = Object.fromEntries(Object.keys(before).map((name) => [name, after[name]]));
    assert.deepEqual(kept, before, kind);
  });
});

/** Taps a push message with this data. */
async function receive(page: Page, data: object) {
  await page.context().grantPermissions(['notifications']);
  const notification = { title: 'Norvanta', body: 'Hoy con descuento' };
  await page.evaluate(
    (detail) => window.dispatchEvent(new CustomEvent('norvanta-push', { detail })),
    { data, notification },
  );
  await page.getByText(notification.body).first().click();
}

/** Taps what the search suggests. */
async function findRice(page: Page) {
  await press(page, 'Encuentra todo lo que necesitas');
  const search = page.getByRole('dialog', { name: 'Buscar' });
  await search.getByRole('textbox').fill('arroz blanco doña norva');
  await search.getByRole('link', { name: /x 5 kg/ }).click();
}

test('each way to a product leads to the same page', async () => {
  const slug = 'arroz-blanco-dona-norva-x-5-kg';
  const ways: Record<string, (page: Page) => Promise<unknown>> = {
    'its link': (page) => page.goto(`${shop.url()}/product/${slug}/p`),
    'its link with a SKU': (page) => page.goto(`${shop.url()}/product/${slug}/p/%26quantity%3A7`),
    'its link for the express store': (page) =>
      page.goto(`${shop.url()}/product/${slug}/p/quantity%3A0/vrumo`),
    'a suggestion': findRice,
    'a message': (page) => receive(page, { store: '1', slug }),
  };
  await shop.visitEach(Object.values(ways), async (go, open) => {
    const page = await openHome({ open });
    await cards(page).first().waitFor();
    await go(page);
    await page.waitForURL(`**/product/${slug}/p**`);
    const good = await goodAt(page);
    for (const again of [false, true]) {
      if (again) await page.reload();
      await shows(page, good);
      await adds(page);
    }
    await press(page, 'Volver');
    await cards(page).first().waitFor();
  });
});

test('a product that there is not is told from one that could not be loaded', async () => {
  const page = await shop.open('/product/no-hay/p');
  await see(page, 'Este producto no existe');
  await findRice(page);
  await adds(page);

  await shop.control('POST', 'faults', { match: 'v1 product', kind: 'error' });
  await page.reload();
  await see(page, 'No pudimos cargar el producto');
  assert.equal(await page.getByText('no existe').count(), 0);
  await shop.control('DELETE', 'faults');
  await press(page, 'Volver a intentar');
  await adds(page);

  // Without the whole product the page keeps what the card knew, and gets the rest when the connection is back.
  await page.goto(`${shop.url()}/plp-search/?term=arroz`);
  await cards(page).first().waitFor();
  await settle(page);
  await shop.control('POST', 'faults', { match: 'v1 product', kind: 'drop' });
  await cards(page).first().click();
  await see(page, 'No pudimos cargar todo el producto.');
  await shop.control('DELETE', 'faults');
  await shows(page, await goodAt(page));
  await shop.offline(true);
  await see(page, /No tienes acceso a internet/);
  await shop.offline(false);
  await adds(page);
});

test('ten products one after the other, and each shows its own price', async () => {
  const page = await shop.open('/plp-search/supermercado/despensa');
  await cards(page).first().waitFor();
  await settle(page);
  let mayGo = (_asked: string) => false;
  await holdBack(page, (asked) => eventually(async () => assert.ok(mayGo(asked))));
  for (let turn = 0; turn < 10; turn++) {
    if (turn) await page.goBack();
    await cards(page)
      .nth(turn % 4)
      .click();
    await page.waitForURL('**/product/**');
    await shows(page, await goodAt(page));
  }
  // The product that was opened last is answered first, and the others after it.
  const last = slugAt(page);
  mayGo = (asked) => asked.includes(last);
  await adds(page);
  mayGo = () => true;
  await settle(page);
  await shows(page, await goodAt(page));
});

test('a page that lay below another one has the prices of the store that its customer is in', async () => {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/product/panela-cuadrada-panelaura-x-1-kg/p`);
  const before = await goodAt(page);
  await shows(page, before);
  await receive(page, { store: '5', category: 'supermercado/despensa' });
  await page.waitForURL('**/vrumo/plp-search/**');
  await cards(page).first().waitFor();

  await page.goBack();
  await page.waitForURL('**/product/**');
  const good = await goodAt(page, 5);
  assert.notEqual(good.price, before.price);
  await shows(page, good);
  assert.equal(await text(page, before.price).count(), 0);
});
