/*
 * Drives a browser through four shopping journeys, each on a good network, on a slow one and with
 * one important answer lost. Small helpers find buttons, fields and texts by what a customer
 * reads, and the journeys are composed of them. Other helpers go round the page: they read the
 * phone's storage and ask the store for the cart over HTTP, so that both sides can be compared.
 * Screens that the app takes from the platform are published through the shop's control, which has
 * to happen before the page is opened.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';
import { setTimeout } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';

import type { Page } from 'playwright-core';

import { openShop } from './shop';

/**
 * Derived from the function, so it follows whatever openShop returns.
 */
type Shop = ReturnType<typeof openShop>;

/**
 * A string has to be the whole accessible name; for a regular expression Playwright ignores exact,
 * so patterns match a part unless they are anchored. The first match wins when several buttons
 * bear the name.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first();
/**
 * Playwright waits until the button can be clicked, so callers need no wait of their own before a
 * press.
 */
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name }).fill(text);
/**
 * Waits for the text to be visible and throws on timeout, which makes it an assertion as well.
 */
const see = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();

/** What the phone stores under a name. */
const stored = (page: Page, name: string): Promise<any> =>
  page.evaluate((key) => JSON.parse(localStorage[key] ?? 'null'), name);

/** The phone's cart as the store has it. */
async function orderForm(page: Page) {
  // Needs a cart in the phone's storage: without one, stored gives null and this line throws.
  const { orderFormId } = (await stored(page, 'cart-storage')).state;
  // The page has to be on the shop's own site, since its origin is where the store is asked. The
  // request leaves from the test and not from the browser, so it bears none of the page's cookies.
  const { origin } = new URL(page.url());
  const answer = await fetch(`${origin}/api/checkout/pub/orderForm/${orderFormId}`);
  return answer.json();
}

/** Waits until the store's cart has just these units, by the beginnings of the products' names. */
async function storeHas(page: Page, expected: Record<string, number>) {
  // With { Arroz: 2 } expected, a line whose name starts with Arroz is counted under Arroz. A line
  // that fits no beginning keeps its full name, so an unexpected product breaks the equality.
  const nameOf = (name: string) => Object.keys(expected).find((start) => name.startsWith(start));
  const end = Date.now() + 15_000;
  for (;;) {
    const { items } = await orderForm(page);
    // A later line under the same key replaces an earlier one, so a beginning should fit one line
    // of the cart.
    const units = Object.fromEntries(
      items.map(({ name, quantity }: any) => [nameOf(name) ?? name, quantity]),
    );
    if (isDeepStrictEqual(units, expected)) return;
    // The strict assert compares as isDeepStrictEqual does, so it throws here, with the difference
    // in its message, and thereby ends the loop.
    if (Date.now() > end) assert.deepEqual(units, expected);
    await setTimeout(100);
  }
}

/** Waits until the card of a product says that the cart has that many units of it. */
const cardSays = (page: Page, product: string, units: number) =>
  button(page, `Quitar una unidad de ${product}`)
    .locator('..')
    .getByText(String(units), { exact: true })
    .waitFor();

const home = {
  name: 'Casa',
  department: 'Antioquia',
  city: 'Medellín',
  street: 'Calle 10 # 43-12',
};
/**
 * Has the street of home, but another department and city. The main store takes it and the express
 * store doesn't, which the last journey builds on.
 */
const farm = { ...home, name: 'Finca', department: 'Cundinamarca', city: 'Soacha' };

/** Fills the form of an address, from the address book, and sends it. */
async function enterAddress(page: Page, { name, department, city, street } = home) {
  // The address book must be open. Without an argument the address is home; an argument replaces
  // it as a whole, so callers spread home or farm to change single fields.
  await press(page, 'Agregar dirección');
  await fill(page, 'Identificador', name);
  await press(page, /^Departamento/);
  await press(page, department);
  await press(page, /^Ciudad/);
  // The city is typed into a field and then chosen by its button; typing alone doesn't choose it.
  await fill(page, 'Ciudad', city);
  await press(page, city);
  await enterStreet(page, street);
}

/**
 * Also serves a form that is open already, to correct a street that was refused or to edit a saved
 * address.
 */
async function enterStreet(page: Page, street: string) {
  await fill(page, 'Dirección', street);
  await press(page, 'Guardar cambios');
}

/** Reads that orders go there now, and is back where an address was needed. */
async function confirm(page: Page) {
  await see(page, 'Método de entrega confirmado');
  // Closing the message is part of the step, for it would lie over what the walk does next.
  await press(page, '¡Entendido!');
}

/** Has the app get a document from the platform. */
const publish = (shop: Shop, parts: object) =>
  shop.control('PUT', 'framework', {
    content: {},
    styles: {},
    hooks: {},
    routes: {},
    theme: {},
    machine: {},
    ...parts,
  });

/**
 * Signs in through a form published as the content of the page /tyc. The customer must exist in
 * the shop already.
 */
async function signIn(shop: Shop, email: string, password: string): Promise<Page> {
  const context = 'useSignInWithEmailAndPasswordAuthentication';
  // The names of the inputs recur in braces in parseInput, and the labels by which fill finds the
  // fields come from the same names.
  const input = (name: string) => ({
    componentName: 'store-form.input',
    props: { name, placeholder: name, style: 'form-field' },
  });
  const form = {
    componentName: 'store-form',
    props: {
      context,
      parseInput: { to: { email: '{email}', password: '{password}' } },
      schemaValidation: [],
    },
    children: [
      input('email'),
      input('password'),
      { componentName: 'store-form.submit', props: { buttonText: 'Entrar' } },
    ],
  };
  const importContext = [context, 'useSignInWithEmailAndPassword', 'useCreateSession'];
  // Publishing comes before the page is opened, so that the app gets the form on its first load.
  await publish(shop, { content: { 'store.tyc': { importContext, children: [form] } } });
  const page = await shop.open('/tyc');
  await fill(page, 'email', email);
  await fill(page, 'password', password);
  await press(page, 'Entrar');
  // Reaching home is the sign of success; callers may then go on as the customer.
  await page.waitForURL('**/home');
  return page;
}

interface Journey {
  /** The request whose answer is missed most. */
  dearest: string;
  /**
   * Gets a shop with the faults of its condition in place and rejects on the first failed step.
   */
  walk: (shop: Shop) => Promise<void>;
}

const journeys: Record<string, Journey> = {
  'a guest says where they live, and fills a cart': {
    dearest: 'addToCart',
    async walk(shop) {
      const page = await shop.open('/home');
      await press(page, /^Agregar Arroz/);
      await see(page, /Aún no has guardado/);
      await enterAddress(page);
      await confirm(page);

      await press(page, /^Agregar Arroz/);
      // The limit of one second is far below Playwright's default. The count has to be there soon
      // even when answers are delayed by 300 ms or the answer to addToCart is lost.
      await button(page, 'Carrito, 1 unidad').waitFor({ timeout: 1000 });
      await press(page, /^Agregar una unidad de Arroz/);
      await press(page, /^Agregar Arepa/);
      await button(page, 'Carrito, 3 unidades').waitFor({ timeout: 1000 });
      await see(page, '$ 11.390');

      await storeHas(page, { Arroz: 2, Arepa: 1 });
      const { shippingData } = await orderForm(page);
      assert.equal(shippingData.address.postalCode, '05001');

      // Reloading drops what the page has in memory; the count, the price and the store's cart
      // must be the same afterwards.
      await page.reload();
      await button(page, 'Carrito, 3 unidades').waitFor();
      await see(page, '$ 11.390');
      await storeHas(page, { Arroz: 2, Arepa: 1 });
    },
  },

  'however fast one taps, and whatever is left, the card shows the truth': {
    dearest: 'updateItems',
    async walk(shop) {
      // Switches the extended warranty on in the published machine. The Garantía lines counted
      // below depend on it.
      const context = { configExtendedWarranty: { isActive: true } };
      const config = { id: 'cmsManager', initial: 'default', context, states: { default: {} } };
      await publish(shop, { machine: { cmsManager: { config } } });
      const small = 'Televisor LED 32';
      const large = 'Televisor LED 43';

      const page = await shop.open('/plp-search/?term=televisor');
      await press(page, `Agregar ${small}`);
      await enterAddress(page);
      await confirm(page);
      await press(page, `Agregar ${small}`);
      // One television has been added, and its warranty is the second unit.
      await button(page, 'Carrito, 2 unidades').waitFor();
      // Four more units on top of the first would make 5, so the limit of 2 is met on the way.
      for (let tap = 0; tap < 4; tap++) await press(page, `Agregar una unidad de ${small}`);
      await see(page, 'No puedes agregar más de 2 unidades de este producto');
      await cardSays(page, small, 2);
      await storeHas(page, { [small]: 2, Garantía: 2 });

      await press(page, `Agregar ${large}`);
      const { items } = (await stored(page, 'cart-storage')).state;
      const { id } = items.find(({ name }: any) => name.startsWith(large));
      // One unit is in the cart when the stock becomes 1, so the next press asks for a second that
      // isn't there.
      await shop.control('PUT', `stock/${id}`, { stock: 1 });
      await press(page, `Agregar una unidad de ${large}`);
      await see(page, 'Número de unidades no disponibles');
      await cardSays(page, large, 1);

      for (let tap = 0; tap < 2; tap++) await press(page, `Quitar una unidad de ${small}`);
      await button(page, `Agregar ${small}`).waitFor();
      // No small sets are left, and of the warranties just the one for the large set remains.
      await storeHas(page, { [large]: 1, Garantía: 1 });
    },
  },

  'a customer chooses, changes and deletes addresses, and the cart follows': {
    dearest: 'deleteAddress',
    async walk(shop) {
      const ana = { email: 'ana@example.co', password: 'Mango-42' };
      const bogota = { city: 'Bogotá, D.C.', state: 'Bogotá, D.C.' };
      const addresses = [
        { addressName: 'Casa', street: 'Calle 5 # 10-20', ...bogota },
        { addressName: 'Oficina', street: 'Carrera 7 # 8-9', ...bogota },
      ];
      await shop.control('POST', 'customers', { ...ana, addresses });
      const page = await signIn(shop, ana.email, ana.password);
      const openBook = () => page.goto(`${shop.url()}/geo/address`);
      // Read from the store at each call and never from the page.
      const street = async () => (await orderForm(page)).shippingData.address.street;

      await openBook();
      // The s flag lets the pattern cross line breaks within a button's name.
      await press(page, /Casa.*Establecer como principal/s);
      await confirm(page);
      assert.equal(await street(), 'Calle 5 # 10-20');

      await openBook();
      await button(page, /Casa.*Principal para domicilios/s).waitFor();
      await press(page, /Oficina.*Establecer como principal/s);
      await confirm(page);
      assert.equal(await street(), 'Carrera 7 # 8-9');

      await openBook();
      await press(page, 'Editar Oficina');
      await enterStreet(page, 'Carrera 11 # 93-40');
      await confirm(page);
      assert.equal(await street(), 'Carrera 11 # 93-40');

      await openBook();
      await see(page, 'Carrera 11 # 93-40');
      await press(page, 'Eliminar Casa');
      await press(page, 'Si');
      await see(page, 'Tu dirección se ha eliminado correctamente.');
      // Waits until the entry has left the page; the address in the cart must then still be that
      // of Oficina.
      await button(page, 'Eliminar Casa').waitFor({ state: 'detached' });
      assert.equal(await street(), 'Carrera 11 # 93-40');
    },
  },

  'an address that nobody finds or delivers to changes nothing': {
    dearest: 'shippingData',
    async walk(shop) {
      const page = await shop.open('/geo/address');
      await enterAddress(page, { ...home, street: 'Calle de la Feria' });
      await see(page, 'No encontramos esta dirección en Medellín. Revísala.');
      // Two requests fail. The later press of the save button counts on the fault being used up by
      // then.
      await shop.control('POST', 'faults', { match: 'v1 address', kind: 'error', times: 2 });
      await enterStreet(page, home.street);
      await see(page, 'No pudimos cambiar tu dirección. Inténtalo de nuevo.');
      // Nothing may be left behind by an attempt that failed, neither in the store nor on the
      // phone.
      assert.equal((await orderForm(page)).shippingData, null);
      assert.equal(await stored(page, 'address-storage'), null);

      await press(page, 'Guardar cambios');
      await confirm(page);
      await page.goto(`${shop.url()}/geo/address`);
      await enterAddress(page, farm);
      await confirm(page);

      // As the machine stores it once the customer has gone to the express store.
      await page.evaluate(() => {
        const key = 'settingsStore-xstate';
        // The stored value is an array whose first element holds the state, and it is written back
        // in the same shape.
        const [state] = JSON.parse(localStorage[key]);
        const { settings } = state.context;
        // Sets the flag on all settings, so that the express store is the one active and the
        // former choice is switched off.
        for (const setting of settings) setting.active = setting.sc === 5;
        localStorage[key] = JSON.stringify([state]);
      });
      // Loading the page again makes the app read the state that was just changed in storage.
      await page.goto(`${shop.url()}/geo/address`);
      await enterAddress(page, { ...farm, name: 'Lote', street: 'Calle 1 # 2-3' });
      await see(page, 'Lo sentimos, no tenemos cobertura para ti');
      // Lote was refused, so the cart must still go to Finca, the last address that was confirmed.
      assert.equal((await orderForm(page)).shippingData.address.addressName, 'Finca');
    },
  },
};

/**
 * Maps a condition to a function from a journey's dearest request to faults. The slow network
 * delays two groups of paths by 300 ms whatever the journey is.
 */
const conditions: Record<string, (dearest: string) => object[]> = {
  'on a good day': () => [],
  'on a slow network': () => ['/api/', '/_v/'].map((match) => ({ match, kind: 'delay', ms: 300 })),
  'when the dearest answer gets lost': (match) => [{ match, kind: 'lose-answer', times: 1 }],
};

describe('shopping', { concurrency: true }, () => {
  for (const [condition, faultsFor] of Object.entries(conditions)) {
    describe(condition, { concurrency: false }, () => {
      // Opened once per condition, so its four journeys share a shop, and concurrency is off
      // around them.
      const shop = openShop();
      for (const [name, { dearest, walk }] of Object.entries(journeys)) {
        test(name, async () => {
          // Must precede the walk, which would otherwise send its first requests without the
          // faults.
          for (const fault of faultsFor(dearest)) await shop.control('POST', 'faults', fault);
          await walk(shop);
        });
      }
    });
  }
});
