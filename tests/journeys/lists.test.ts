/*
 * Takes a customer's lists of favourites through creating, filling, renaming, buying, emptying and
 * deleting, first without failures and then with each write failing twice. `enter` creates the
 * customer and signs in, and `openLists` goes to the lists by their tab. The test of failures runs
 * through the table `writes`, whose rows share one page and one state, so their order and the list
 * names in them have to fit together. A last test shows that a guest can't open the lists.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { buildCatalog } from '../../store-server/catalog/buildCatalog';

import { openShop } from './shop';
import { button, confirm, enterAddress, field, press, see, signIn, storeHas } from './shopper';
import { hear, settle } from './watchPage';

const shop = openShop();

const ana = { email: 'ana@example.co', password: 'Mango-42', firstName: 'Ana' };

const { products } = buildCatalog(1);
/**
 * Takes the first sku of the first product whose name begins like this. A name that the catalogue
 * doesn't have throws here, while the test is being prepared.
 */
const skuOf = (product: string) =>
  products.find(({ name }) => name.startsWith(product))!.skus[0]!.id;

/**
 * `lists` maps the name of a list to the ids of its skus; left out, the customer starts without
 * lists.
 */
async function enter(lists: Record<string, string[]> = {}): Promise<Page> {
  await shop.control('POST', 'customers', { ...ana, lists });
  return signIn(shop, ana.email, ana.password);
}

async function openLists(page: Page) {
  await page.goto(`${shop.url()}/home`);
  await page.getByRole('tab', { name: 'Mis listas' }).click();
  await page.waitForURL('**/lists');
  await page.getByRole('tab', { name: 'Mis listas', selected: true }).waitFor();
}

/**
 * `fill` replaces what the field holds, so this serves a new list as well as a change of name.
 */
const typeName = (page: Page, name: string) => field(page, 'Nombre de la lista').fill(name);

const saved = 'Producto añadido exitosamente';

async function saveInto(page: Page, list: string) {
  await page.getByRole('radio', { name: list }).click();
  await press(page, 'Agregar y guardar');
}

test('the weekly shopping is saved, bought in one tap, and given up', async () => {
  const page = await enter();
  await page.goto(`${shop.url()}/geo/address`);
  await enterAddress(page);
  await confirm(page);

  await page.goto(`${shop.url()}/plp-search/supermercado/despensa`);
  const heart = button(page, /^Guardar Arroz .* en una lista de favoritos$/);
  // Two levels above the heart is the element that holds the picture as well. The heart has to
  // begin where the picture ends or lower: a picture at 100 that is 150 high asks for a heart at
  // 250 or more.
  const picture = await heart.locator('xpath=../..').locator('img').first().boundingBox();
  const { y } = (await heart.locator('svg').boundingBox())!;
  assert.ok(y >= picture!.y + picture!.height, 'the heart covers the picture');
  await heart.click();
  await press(page, 'Crear una nueva lista');
  await typeName(page, 'Mercado');
  await press(page, 'Crear lista');
  await saveInto(page, 'Mercado');
  await hear(page, saved);
  await page.goto(`${shop.url()}/product/tetera-esmaltada-2-litros-ollaria/p`);
  await press(page, 'Agregar a una lista de favoritos');
  await saveInto(page, 'Mercado');
  await hear(page, saved);

  await openLists(page);
  await see(page, '2 productos');
  await press(page, 'Cambiar el nombre de Mercado');
  await typeName(page, 'Mercado semanal');
  await press(page, 'Guardar cambios');
  await hear(page, 'El nombre de tu lista de favoritos se cambió correctamente.');
  await press(page, 'Ver lista Mercado semanal');
  await see(page, '2 ítems añadidos');
  await press(page, 'Comprar lista');
  // The list has two products but only the rice can be bought, so the message counts one and names
  // the teapot as sold out. Its two parts follow each other without a space.
  await hear(page, 'Agregamos 1 producto a tu carritoAgotado: Tetera');
  await button(page, 'Carrito, 1 unidad').waitFor();
  await storeHas(page, { Arroz: 1 });

  // With the teapot gone nothing in the list is sold out, and buying it again brings the plain
  // message.
  await button(page, /^Quitar Tetera .* de la lista$/).click();
  await see(page, '1 ítems añadidos');
  await press(page, 'Comprar lista');
  await hear(page, 'Tu lista ya está agregada!');
  await press(page, 'Vaciar lista');
  await press(page, 'Si');
  await see(page, '¡Tu lista está vacía!');
  // Loading the page again shows that the store has emptied the list, and not just the screen.
  await page.reload();
  await see(page, '¡Tu lista está vacía!');

  await openLists(page);
  await press(page, 'Eliminar Mercado semanal');
  await press(page, 'Si');
  await see(page, '¡Sin listas!');
  await page.reload();
  await see(page, '¡Sin listas!');
});

interface Write {
  /** Leads to where `send` can be pressed, again after a failure. */
  reach?: (page: Page) => Promise<void>;
  /**
   * Is called three times in a row, twice to fail and once to succeed, so it has to work again
   * from where a failure leaves the page.
   */
  send: (page: Page) => Promise<void>;
  failure: string;
  success: string;
}

/**
 * Makes a step that presses these buttons one after the other, for `reach` as well as for `send`.
 */
const sendBy =
  (...buttons: (string | RegExp)[]) =>
  async (page: Page) => {
    for (const name of buttons) await press(page, name);
  };
const unclear = 'Ocurrió un error. Por favor, intenta de nuevo.';

/** Each begins where the one before it has ended. */
const writes: Write[] = [
  {
    // Mercado is called Asado from here on, and the later rows look for it by that name.
    async reach(page) {
      await press(page, 'Cambiar el nombre de Mercado');
      await typeName(page, 'Asado');
    },
    send: sendBy('Guardar cambios'),
    failure: 'No pudimos cambiar el nombre.',
    success: 'El nombre de tu lista de favoritos se cambió correctamente.',
  },
  {
    // Fiesta exists only for the next row, which deletes it and stays on the screen of the lists,
    // where Asado can be opened.
    async reach(page) {
      await press(page, 'Crea una lista de favoritos');
      await typeName(page, 'Fiesta');
    },
    send: sendBy('Crear lista'),
    failure: 'No pudimos crear tu lista.',
    success: 'Tu lista de favoritos Fiesta se creó correctamente.',
  },
  {
    send: sendBy('Eliminar Fiesta', 'Si'),
    failure: 'No pudimos eliminar tu lista.',
    success: 'Tu lista de favoritos Fiesta se eliminó correctamente.',
  },
  {
    reach: sendBy('Ver lista Asado'),
    send: sendBy(/^Quitar Arroz .* de la lista$/),
    failure: unclear,
    success: 'se quitó de la lista de favoritos.',
  },
  {
    send: sendBy('Vaciar lista', 'Si'),
    failure: unclear,
    success: 'Los ítems de la lista se borraron correctamente',
  },
  {
    // Asado has been emptied by now, so the rice saved here is the one product that the test finds
    // at the end.
    async reach(page) {
      await page.goto(`${shop.url()}/plp-search/supermercado/despensa`);
      await button(page, /^Guardar Arroz .* en una lista de favoritos$/).click();
      await page.getByRole('radio', { name: 'Asado' }).click();
    },
    send: sendBy('Agregar y guardar'),
    failure: 'No pudimos guardar el producto.',
    success: saved,
  },
];

test('nothing counts before the store has taken it, and everything can be tried again', async () => {
  // Two products, so that one is left to empty the list of after the rice has been removed.
  const page = await enter({ Mercado: [skuOf('Arroz'), skuOf('Café')] });
  await openLists(page);
  for (const { reach, send, failure, success } of writes) {
    // Done once for the three attempts, so a name that was typed has to survive both failures.
    await reach?.(page);
    for (const kind of ['refuse', 'error']) {
      // `times: 1` spends the fault on one attempt; after both kinds the third attempt gets
      // through.
      await shop.control('POST', 'faults', { match: 'teDocument', kind, times: 1 });
      await send(page);
      await hear(page, failure);
    }
    await send(page);
    await hear(page, success);
  }
  await openLists(page);
  await see(page, 'Asado');
  await see(page, '1 productos');
  assert.equal(await button(page, 'Eliminar Fiesta').isVisible(), false);
});

test('a guest has no lists to open', async () => {
  const page = await shop.open('/home');
  await settle(page);
  const tab = page.getByRole('tab', { name: 'Mis listas' });
  assert.ok(await tab.isDisabled());
  // Playwright would wait for a disabled tab to become enabled; `force` clicks it all the same, to
  // show that nothing opens.
  await tab.click({ force: true });
  assert.equal(new URL(page.url()).pathname, '/home');
});
