/*
 * Ends sessions from the store's side and checks what the app says, where it leads, and what it
 * keeps for the same customer or the next one. `endSessions` sets faults that also refuse new
 * sign-ins, so they have to be deleted before anybody can sign in again. Each later `signIn` opens
 * another page in the same browser context, so it finds the storage that the ended session has
 * left, as on one phone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { cartId, fillExpressCart } from './paying';
import { openShop } from './shop';
import {
  cardSays,
  confirm,
  enterAddress,
  enterExpress,
  home,
  onCard,
  orderForm,
  press,
  see,
  signIn,
  storeHas,
} from './shopper';
import { hear, settle } from './watchPage';

const shop = openShop();
const ana = { email: 'ana@example.co', password: 'Mango-42' };
const eva = { email: 'eva@example.co', password: 'Papaya-43' };

/**
 * Used in two ways: as the name of the dialog at home, and as the text that is heard on a screen
 * without that dialog.
 */
const ended = 'Tu sesión ha expirado, por favor vuelve a ingresar';
const notice = (page: Page) => page.getByRole('dialog', { name: ended });

async function signUp({ email, password } = ana) {
  await shop.control('POST', 'customers', { email, password });
  return signIn(shop, email, password);
}

/** From now on the platform refuses every sign-in. The answer to its renewal takes so many milliseconds. */
async function endSessions(ms = 0) {
  const fault = (match: string, kind: string) =>
    shop.control('POST', 'faults', { match, kind, ms });
  await fault('refresh-token', 'delay');
  for (const way of ['credential/validate', 'oauth/exchange', 'refresh-token']) {
    await fault(way, 'refuse');
  }
}

/** Ana has something in her cart when her session ends, and is led to the sign-in. */
async function endInTheMiddle(product: string, inCart = { [product]: 1 }): Promise<Page> {
  const page = await signUp();
  await page.goto(`${shop.url()}/geo/address`);
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/plp-search/?term=${product}`);
  // A card takes a warranty along once it knows of one.
  await settle(page);
  await onCard(page, 'add', product).click();
  await cardSays(page, product, 1);
  // The card can count a unit before the store has it. The session must not end until then, or
  // there would be no cart to find again.
  await storeHas(page, inCart);

  // Here the renewal is refused after a second, not at once.
  await endSessions(1000);
  await page.goto(shop.url());
  await notice(page).waitFor();
  assert.equal(new URL(page.url()).pathname, '/home');
  await press(page, 'Ingresar');
  await page.waitForURL('**/auth/signin/classic');
  await notice(page).waitFor({ state: 'detached' });
  // With the refusals still in place, the sign-in that follows in each test would fail.
  await shop.control('DELETE', 'faults');
  return page;
}

test('an ended session is told at home, and the next customer finds nothing of the first', async () => {
  await endInTheMiddle('Arroz');
  const next = await signUp(eva);
  await next.getByText('Selecciona tu método de envío').waitFor();
  // Takes the whole storage as one text, so a trace is found under whatever name it is kept.
  const kept = await next.evaluate(() => JSON.stringify(localStorage));
  for (const trace of [ana.email, home.street, 'Arroz']) assert.ok(!kept.includes(trace), trace);
});

test('who signs in again after their session has ended finds their cart, with its warranty', async () => {
  const television = 'Televisor LED 32';
  // The names are beginnings: `storeHas` counts a line under the first one that its product's name
  // starts with.
  await endInTheMiddle(television, { [television]: 1, Garantía: 1 });
  const page = await signIn(shop, ana.email, ana.password);
  // The tab of the other store appears with her address, and moves everything below it.
  await page.getByRole('tab', { name: 'Vrumo' }).waitFor();
  await press(page, 'Carrito, 2 unidades');
  await see(page, '2 items añadidos');
  await storeHas(page, { [television]: 1, Garantía: 1 });
  await page.goto(`${shop.url()}/plp-search/?term=${television}`);
  await onCard(page, 'fewer', television).click();
  // Taking away the last television must take its warranty too; a warranty left alone would fail
  // against the empty cart.
  await storeHas(page, {});
});

test('an express cart that comes back after an ended session still goes where its customer has chosen', async () => {
  const office = {
    addressName: 'Oficina',
    street: home.street,
    city: home.city,
    state: home.department,
  };
  // A new cart goes to the first address of the profile, where the stores bring no food.
  const first = {
    addressName: 'Casa',
    street: 'Calle 8 # 9-10',
    city: 'Leticia',
    state: 'Amazonas',
  };
  // The order matters: the address in Leticia comes first, and the customer then picks the second
  // one. A cart that fell back to the profile would show the wrong city.
  await shop.control('POST', 'customers', { ...ana, addresses: [first, office] });
  let page = await signIn(shop, ana.email, ana.password);
  await page.goto(`${shop.url()}/geo/address`);
  await press(page, /^Oficina/);
  await confirm(page);
  const expressCart = await fillExpressCart(page, shop);

  await endSessions();
  await page.goto(`${shop.url()}/vrumo`);
  await press(page, 'Ingresar');
  await page.waitForURL('**/auth/signin/classic');
  await shop.control('DELETE', 'faults');
  page = await signIn(shop, ana.email, ana.password);
  // The other store is visited first, so the express cart isn't simply the last one in use when
  // she returns to it.
  await page.goto(`${shop.url()}/plp-search/?term=arroz`);
  await onCard(page, 'add', 'Arroz').waitFor();

  await page.goto(`${shop.url()}/home`);
  await enterExpress(page);
  await storeHas(page, { Agua: 1 });
  // The same id shows that it is the old cart and not a new one with the same product. The city
  // must then be Medellín, not Leticia.
  assert.equal(await cartId(page), expressCart);
  assert.equal((await orderForm(page)).shippingData.selectedAddresses[0].city, home.city);
});

test('on a screen without the notice an ended session leads to the walkthrough, and says why', async () => {
  const page = await signUp();
  await endSessions();
  await page.goto(`${shop.url()}/order-placed/1`);
  await hear(page, ended);
  await page.waitForURL('**/walkthrough');
});
