import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { eventually } from './eventually';
import type { openShop } from './shop';
import { hear } from './watchPage';

export type Shop = ReturnType<typeof openShop>;

/** A customer who is a member of the loyalty programme. */
export const member = {
  email: 'ana@example.co',
  password: 'Mango-42',
  firstName: 'Ana',
  document: '1020456789',
  isMember: true,
};

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first();
export const press = (page: Page, name: string | RegExp) => button(page, name).click();
/** A field by its name, on the screen that was opened last. */
export const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).last();
const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name }).fill(text);
export const see = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

/** Filters a list by the last day that it offers, because midnight may have passed since the test began. */
export async function chooseUntilToday(page: Page) {
  const day = page.getByLabel('Hasta');
  await day.fill((await day.getAttribute('max'))!);
}

/** What the phone stores under a name. */
export const stored = (page: Page, name: string): Promise<any> =>
  page.evaluate((key) => JSON.parse(localStorage[key] ?? 'null'), name);

/** On a guest's home, waits for the invitation to sign in: it would take a tap that is meant for what it covers. */
export const awaitInvitation = (page: Page) => hear(page, '¿Quieres recomendaciones a tu medida?');

/** Opens the app on the home of a guest. */
export async function openHome({ open }: { open: (path: string) => Promise<Page> }): Promise<Page> {
  const page = await open('/home');
  await awaitInvitation(page);
  return page;
}

/** Starts the app anew, on the home of a guest. */
export async function restartAtHome(page: Page) {
  await page.goto(new URL('/home', page.url()).href);
  await awaitInvitation(page);
}

/** Goes from the home, whose customer lives where the express store delivers, to the home of that store. */
export async function enterExpress(page: Page) {
  await page.getByRole('tab', { name: 'Vrumo' }).click();
  await page.waitForURL('**/vrumo');
}

/** The phone's cart as the store has it. */
export async function orderForm(page: Page) {
  const { orderFormId } = (await stored(page, 'cart-storage')).state;
  const { origin } = new URL(page.url());
  const answer = await fetch(`${origin}/api/checkout/pub/orderForm/${orderFormId}`);
  return answer.json();
}

/** Puts one of each SKU into a cart, behind the back of the phone. */
export async function fillCart(shop: Pick<Shop, 'url'>, orderFormId: string, ...skus: string[]) {
  const query = `mutation ($orderFormId: ID, $items: [ItemInput]) {
    addToCart(orderFormId: $orderFormId, items: $items) { id }
  }`;
  const items = skus.map((id) => ({ id, quantity: 1, seller: '1' }));
  await fetch(`${shop.url()}/_v/private/graphql/v1`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query, variables: { orderFormId, items } }),
  });
}

/** Waits until the store's cart has just these units, by the beginnings of the products' names. */
export async function storeHas(page: Page, expected: Record<string, number>) {
  const nameOf = (name: string) => Object.keys(expected).find((start) => name.startsWith(start));
  await eventually(async () => {
    const { items } = await orderForm(page);
    assert.ok(items, 'the phone has no cart');
    const units = items.map(({ name, quantity }: any) => [nameOf(name) ?? name, quantity]);
    assert.deepEqual(Object.fromEntries(units), expected);
  });
}

/**
 * Waits until such a request has reached the store, or was answered there. A browser may send it a while after the press
 * that asks for it, and never once its page has been left.
 */
export async function storeHeard(shop: Shop, match: string, isAnswered = false) {
  await eventually(async () => {
    const log: { path: string; field?: string; status: number | null }[] = await shop.control(
      'GET',
      'log',
    );
    const heard = log.find(({ path, field }) => `${path} ${field}`.includes(match));
    assert.ok(isAnswered ? heard?.status : heard, `the store waits for ${match}`);
  });
}

/** Does something, and lets the store have the requests only after that. */
export async function unheard(page: Page, act: () => Promise<void>) {
  let speak = () => {};
  const done = new Promise<void>((resolve) => (speak = resolve));
  await page.route('**/graphql/v1*', async (request) => {
    await done;
    await request.continue();
  });
  await act();
  speak();
  // Waits for the requests that are still held: they would be sent a second time if the route just ended.
  await page.unrouteAll({ behavior: 'wait' });
}

const cardButtons = {
  add: 'Agregar',
  more: 'Agregar una unidad de',
  fewer: 'Quitar una unidad de',
};

/** A button of a product's card, by the beginning of the product's name. */
export const onCard = (page: Page, act: keyof typeof cardButtons, product: string) =>
  button(page, new RegExp(`^${cardButtons[act]} ${product}`));

/** Waits until the card of a product says that the cart has that many units of it. */
export const cardSays = (page: Page, product: string, units: number) =>
  onCard(page, 'fewer', product).locator('..').getByText(String(units), { exact: true }).waitFor();

export const home = {
  name: 'Casa',
  department: 'Antioquia',
  city: 'Medellín',
  street: 'Calle 10 # 43-12',
};
export const farm = { ...home, name: 'Finca', department: 'Cundinamarca', city: 'Soacha' };

/** Fills the form of an address, from the address book, and sends it. */
export async function enterAddress(page: Page, { name, department, city, street } = home) {
  await press(page, 'Agregar dirección');
  await fill(page, 'Identificador', name);
  await press(page, /^Departamento/);
  await press(page, department);
  await press(page, /^Ciudad/);
  await fill(page, 'Ciudad', city);
  await press(page, city);
  await enterStreet(page, street);
}

export async function enterStreet(page: Page, street: string) {
  await fill(page, 'Dirección', street);
  await press(page, 'Guardar cambios');
}

/** Reads that orders go there now, and is back where an address was needed. */
export async function confirm(page: Page) {
  const notice = 'Método de entrega confirmado';
  await hear(page, notice);
  // The notice goes by itself after five seconds: a busy machine may be too late to press it.
  await button(page, '¡Entendido!')
    .click({ timeout: 5000 })
    .catch(() => {});
  await page.getByText(notice).waitFor({ state: 'hidden' });
}

/** Has the app get these parts of a document from the platform, and the others as the store has them. */
export const publish = (shop: Pick<Shop, 'control'>, parts: object) =>
  shop.control('PUT', 'framework', parts);

export async function signIn(shop: Shop, email: string, password: string): Promise<Page> {
  const page = await shop.open('/auth/signin/vtex-auth');
  await fill(page, 'Correo electrónico', email);
  await fill(page, 'Contraseña', password);
  await press(page, 'Entrar');
  await page.waitForURL('**/home');
  return page;
}

/** The home of somebody who has bought before, on a phone whose clock can be turned. */
export async function signInWithOrders(
  shop: Shop,
  orders: number,
  facts: object = {},
): Promise<Page> {
  const [email, password] = ['ana@example.co', 'Mango-42'];
  await shop.control('POST', 'customers', { email, password, firstName: 'Ana', orders, ...facts });
  const page = await signIn(shop, email, password);
  await page.clock.install();
  // Timers that were started before keep to the real time, so the page is loaded again.
  await page.reload();
  return page;
}

/** Has time pass on a phone whose clock can be turned, and in the store that brings its orders. */
export async function passMinutes(shop: Shop, page: Page, minutes: number, minutesLate = 0) {
  const ahead = (await page.evaluate(() => Date.now())) - Date.now();
  const minutesAhead = ahead / 60_000 + minutes;
  await shop.control('PUT', 'courier', { minutesAhead, minutesLate });
  await page.clock.fastForward(minutes * 60_000);
}

/** Puts the app into the background, or takes it up again. */
export const turnApp = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Leaves the account by the question that it asks first. */
export async function signOut(page: Page) {
  await page.getByRole('tab', { name: 'Mi cuenta' }).click();
  await press(page, 'Cerrar sesión');
  await see(page, '¿Quieres cerrar sesión?');
  await page.getByRole('button', { name: 'Cerrar sesión' }).last().click();
  await page.waitForURL('**/walkthrough');
}

/** The code that was mailed last. */
export async function readCode(shop: Shop): Promise<string> {
  return (await shop.control('GET', 'mails')).at(-1).code;
}

/** Waits for the home, which speaks to the customer by name from the start. */
export async function isKnown(page: Page, firstName: string) {
  await page.waitForURL('**/home');
  const [{ value, context }] = await stored(page, 'authentication-xstate');
  assert.deepEqual([value, context.user.firstName], ['authorized', firstName]);
}
