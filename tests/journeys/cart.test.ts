import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { buildCatalog } from '../../store-server/catalog/buildCatalog';

import { eventually } from './eventually';
import { openWithAddress } from './paying';
import { openShop } from './shop';
import { button, fillCart, onCard, orderForm, press, see, stored, storeHas } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

/** What a big family buys, one of each. */
const goods = buildCatalog(1)
  .products.filter(({ skus: [sku] }) => sku!.offer.stock > 5 && !sku!.parts)
  .slice(0, 200);

/** Puts so many of them into the phone's cart at the store, and opens it. */
async function openFullCart(count = goods.length): Promise<Page> {
  const page = await shop.open('/home');
  const orderFormId = await eventually(async () => {
    const cart = await stored(page, 'cart-storage');
    assert.ok(cart?.state.orderFormId, 'the phone has no cart');
    return cart.state.orderFormId;
  });
  await fillCart(shop, orderFormId, ...goods.slice(0, count).map(({ skus: [sku] }) => sku!.id));
  await page.addInitScript({ path: 'tests/bench/countDraws.js' });
  await page.goto(`${shop.url()}/cart/customer`);
  await see(page, `${count} items añadidos`);
  await settle(page);
  return page;
}

/** The lines that are mounted, from above, and where each of them stands. */
const lines = (page: Page): Promise<{ name: string; top: number }[]> =>
  page.evaluate(() =>
    [...document.querySelectorAll('[aria-label^="Quitar "][aria-label$=" del carrito"]')]
      .map((remove) => ({
        name: remove.ariaLabel!.replace(/^Quitar | del carrito$/g, ''),
        top: Math.round(remove.getBoundingClientRect().top),
      }))
      .sort((one, other) => one.top - other.top),
  );

test('of 200 lines those near the eye are mounted, and a change draws its own one again', async () => {
  const page = await openFullCart();
  assert.ok((await lines(page)).length < 20);

  const [, second] = await lines(page);
  await page.evaluate(() => Object.assign((window as any).drawn, { places: [] }));
  await button(page, new RegExp(`^Agregar una unidad de ${second!.name}`)).click();
  await see(page, '201 items añadidos');
  await settle(page);
  const drawn = await page.evaluate(() => {
    const places: (Element | undefined)[] = (window as any).drawn.places;
    return [...document.querySelectorAll('[aria-label^="Quitar "][aria-label$=" del carrito"]')]
      .filter((remove) => places.some((place) => remove.parentElement!.contains(place ?? null)))
      .map((remove) => remove.ariaLabel);
  });
  assert.deepEqual(drawn, [`Quitar ${second!.name} del carrito`]);
});

test('who comes back from a product finds the place where they were', async () => {
  const page = await openFullCart();
  await page.mouse.move(180, 300);
  for (let turn = 0; turn < 10; turn++) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(50);
  }
  await settle(page);
  const seen = (await lines(page)).filter(({ top }) => top > 60 && top < 400);
  assert.ok(seen.length > 0);
  await page
    .getByRole('button', { name: seen[0]!.name.slice(0, 15) })
    .first()
    .click();
  await page.waitForURL('**/product/**');
  await settle(page);
  await page.goBack();
  await settle(page);
  const again = (await lines(page)).filter(({ top }) => top > 60 && top < 400);
  assert.deepEqual(again, seen);
});

test('below a full screen of lines the field for a note opens in sight', async () => {
  const page = await openFullCart(6);
  await press(page, /^Observaciones del pedido/);
  const field = page.getByRole('textbox', { name: 'Observaciones del pedido' });
  await eventually(async () => {
    const [note, pay] = await Promise.all([
      field.boundingBox(),
      button(page, 'Ir a pagar').boundingBox(),
    ]);
    assert.ok(note!.y + note!.height <= pay!.y, `the field ends at ${note!.y + note!.height}`);
  });
});

test('a new line stays under the thumb while the store gives it its name, and the note stays too', async () => {
  const page = await openWithAddress(shop);
  await shop.control('POST', 'faults', { match: 'addToCart', kind: 'delay', ms: 4000, times: 1 });
  await onCard(page, 'add', 'Arroz').click();
  await press(page, 'Carrito, 1 unidad');
  const more = await button(page, /^Agregar una unidad de Arroz/).elementHandle();
  await storeHas(page, { Arroz: 1 });
  await settle(page);
  await more!.click();
  await storeHas(page, { Arroz: 2 });

  await press(page, /^Observaciones del pedido/);
  const field = page.getByRole('textbox', { name: 'Observaciones del pedido' });
  await field.fill('Sin bolsa');
  // The app sends the text only after a pause in typing, and is closed before that.
  await page.reload();
  await press(page, /^Observaciones del pedido/);
  assert.equal(await field.inputValue(), 'Sin bolsa');
  await eventually(async () => {
    assert.equal((await orderForm(page)).openTextField?.value, 'Sin bolsa');
  });
});
