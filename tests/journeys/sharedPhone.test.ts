/*
 * Lets two customers use one phone after each other, and checks that nothing of the first reaches
 * the second. The first group signs out and searches the phone's storage for traces; the others
 * hold back the answer to a sign-in and let it arrive when somebody else has taken over. Several
 * tests end in `buyRice`, which shows that the second customer's session, cart and order are
 * really their own.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { payInCash } from './paying';
import { openShop } from './shop';
import {
  cardSays,
  confirm,
  enterAddress,
  field,
  home,
  isKnown,
  onCard,
  press,
  readCode,
  see,
  signOut,
  stored,
  storeHas,
  storeHeard,
} from './shopper';
import { settle } from './watchPage';

const shop = openShop();

/**
 * Email, document and first name are searched for as plain text, so they must not turn up by
 * chance: a name as short as "Ana" could be part of another word.
 */
const customers = {
  ana: {
    email: 'ana@example.co',
    password: 'Mango-42',
    firstName: 'Anastasia',
    document: '1020456789',
  },
  eva: { email: 'eva@example.co', password: 'Papaya-43', firstName: 'Eva', document: '52000111' },
};
type Customer = (typeof customers)['ana'];

async function enterCode(page: Page, path: string, email: string) {
  await page.goto(shop.url() + path);
  await field(page, 'Correo electrónico').fill(email);
  await press(page, 'Enviar código');
  await field(page, 'Código de acceso').waitFor();
  // `readCode` takes the newest mail, so it may be called only after the code has been asked for
  // and its field has appeared.
  await field(page, 'Código de acceso').fill(await readCode(shop));
  await press(page, 'Entrar');
}

async function enterPassword(page: Page, path: string, customer: Customer) {
  await page.goto(shop.url() + path);
  await fillPassword(page, customer);
}

/**
 * Kept apart from `enterPassword` for journeys that have reached the form by taps and must not
 * load the page again.
 */
async function fillPassword(page: Page, { email, password }: Customer) {
  await field(page, 'Correo electrónico').fill(email);
  await field(page, 'Contraseña').fill(password);
  await press(page, 'Entrar');
}

/** Ways to sign in. Each leaves other things on a phone: tokens in one place or another, or only a cookie. */
const ways: Record<string, (page: Page, customer: Customer) => Promise<void>> = {
  password: (page, customer) => enterPassword(page, '/auth/signin/vtex-auth', customer),
  "the platform's own password": (page, customer) =>
    enterPassword(page, '/auth/signin/classic', customer),
  code: (page, { email }) => enterCode(page, '/auth/signin/vtex-auth/with-otp', email),
  'outside provider': (page, { email }) => enterCode(page, '/auth/signin/otp/auth-cero', email),
};

async function buyRice(page: Page, { email }: Customer) {
  await page.goto(`${shop.url()}/geo/address`);
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/plp-search/?term=arroz`);
  await onCard(page, 'add', 'Arroz').click();
  // The whole cart is compared, so one that still held the rice of the first customer would show
  // here, with 2 units.
  await storeHas(page, { Arroz: 1 });
  await page.goto(`${shop.url()}/cart/customer`);
  // Their sign-in is renewed here.
  await press(page, 'Ir a pagar');
  await press(page, 'Continuar al pago');
  await payInCash(page);
  const order = (await shop.control('GET', 'orders')).at(-1);
  assert.equal(order.clientProfileData.email, email);
}

// The pairs form a ring: each of the four ways comes first once and second once, without trying
// all twelve combinations.
for (const [first, second] of [
  ['password', 'outside provider'],
  ['outside provider', 'code'],
  ['code', "the platform's own password"],
  ["the platform's own password", 'password'],
] as const) {
  test(`who comes by ${second} finds nothing of who came by ${first}`, async () => {
    const { ana, eva } = customers;
    await shop.control('POST', 'customers', ana);
    await shop.control('POST', 'customers', eva);
    const page = await shop.open('/geo/address');
    await enterAddress(page);
    await confirm(page);
    await ways[first]!(page, ana);
    await page.waitForURL('**/home');
    await page.goto(`${shop.url()}/plp-search/?term=arroz`);
    await onCard(page, 'add', 'Arroz').click();
    await cardSays(page, 'Arroz', 1);
    await storeHas(page, { Arroz: 1 });
    // Has to be read before signing out, as it is one of the traces that must be gone afterwards.
    const { orderFormId } = (await stored(page, 'cart-storage')).state;
    await page.goto(`${shop.url()}/home`);
    await signOut(page);

    await ways[second]!(page, eva);
    await see(page, 'Selecciona tu método de envío');
    await settle(page);
    // Both storages are searched as one text. The traces contain no quotes or backslashes, so the
    // escaping by JSON can't hide them.
    const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
    const traces = [ana.email, ana.document, ana.firstName, home.street, 'Arroz', orderFormId];
    for (const trace of traces) {
      assert.ok(!kept.includes(trace), trace);
    }
    // Must come after the search: it enters the same street and buys rice too, which would look
    // like traces of the first customer.
    await buyRice(page, eva);
  });
}

const openSignIn = (page: Page) =>
  page.getByRole('link', { name: 'Iniciar sesión', exact: true }).click();

/** Each begins at a screen that the way back from its sign-in leads to. */
const interrupted = {
  'the end of a sign-in': { match: 'profile', begin: openSignIn, beginAgain: openSignIn },
  "the platform's own sign-in": {
    match: 'classic/validate',
    begin: (page: Page) => page.goto(`${shop.url()}/auth/signin/classic`),
    // Goes by taps, since loading a page anew would abort the request that is still waiting for
    // its answer.
    async beginAgain(page: Page) {
      await page.getByRole('tab', { name: 'Mi cuenta' }).click();
      await openSignIn(page);
    },
  },
};

/**
 * Holds back the answer to such a request. The returned function waits until the request has come; with `true` it lets
 * the answer go, and waits for that.
 */
async function delay(match: string) {
  // `times: 1` holds back just the first matching request, so the next customer's sign-in gets its
  // answer. The minute is an upper limit: deleting the faults ends the wait sooner.
  await shop.control('POST', 'faults', { match, kind: 'delay', ms: 60_000, times: 1 });
  return async (isOver: boolean) => {
    if (isOver) await shop.control('DELETE', 'faults');
    await storeHeard(shop, match, isOver);
  };
}

for (const [what, { match, begin, beginAgain }] of Object.entries(interrupted)) {
  test(`${what} that comes late, after another one, changes nothing for the next customer`, async () => {
    const { ana, eva } = customers;
    await shop.control('POST', 'customers', ana);
    await shop.control('POST', 'customers', eva);
    const page = await shop.open();
    await begin(page);
    // Set once the first screen is open, and right before the form is sent, so that the single
    // delay is spent on this sign-in.
    const late = await delay(match);
    await fillPassword(page, ana);
    // Leaving earlier could keep the request from being sent at all, and then nothing would come
    // late.
    await late(false);
    await press(page, 'Volver');
    await beginAgain(page);
    await fillPassword(page, eva);
    await isKnown(page, eva.firstName);
    await late(true);
    await settle(page);
    // Checked before and after the late answer: the first time shows that Eva is signed in, the
    // second that Ana's answer hasn't replaced her.
    await isKnown(page, eva.firstName);
    await buyRice(page, eva);
  });
}

for (const [first, match, link] of [
  ['/auth/signin/vtex-auth', 'profile', '¿Eres nuevo? Crea tu cuenta'],
  ['/auth/signin/classic', 'classic/validate', 'Entrar con un código por correo'],
] as const) {
  test(`a sign-in at ${first} that comes late takes nobody away who gives another address`, async () => {
    await shop.control('POST', 'customers', customers.ana);
    const page = await shop.open(first);
    const late = await delay(match);
    await fillPassword(page, customers.ana);
    await late(false);
    await page.getByRole('link', { name: link }).click();
    await page.waitForURL((url) => url.pathname !== first);
    // Half an address is typed and not sent. If the late answer signed Ana in, the app would leave
    // this screen and the text would be lost.
    await field(page, 'Correo electrónico').fill('eva');
    await late(true);
    await settle(page);
    assert.equal(await field(page, 'Correo electrónico').inputValue(), 'eva');
    // A finished sign-in would be stored as "authorized", the value that `isKnown` expects.
    assert.equal((await stored(page, 'authentication-xstate'))[0].value, 'loading');
  });
}
