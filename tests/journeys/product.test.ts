/*
 * Follows a product from its card to its page and into the cart, and checks that the three agree
 * on SKU, count, price and picture. The page keeps its own choice and count, and the cart changes
 * when the bottom button is pressed; its label tells how the two differ: add, added, update or
 * remove. Most journeys start without an address, so the first press leads through enterAddress
 * and confirm. Stock, faults and events are reached through the shop's control calls, and answers
 * are changed or held back by routes in the browser.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { ElementHandle, Locator, Page } from 'playwright-core';

import { idOf } from '../../store-server/catalog/idOf';
import { uploadAddress } from '../../store-server/platform/pictureAddress';

import { findBarriers } from './audit';
import { eventually } from './eventually';
import { openShop } from './shop';
import {
  button,
  cardSays,
  confirm,
  enterAddress,
  onCard,
  orderForm,
  press,
  see,
  storeHas,
  unheard,
} from './shopper';
import { hear } from './watchPage';

const shop = openShop();

/**
 * Exact, because a size such as "S" would otherwise also match every name with that letter in it.
 */
const choose = (page: Page, name: string) =>
  page.getByRole('radio', { name, exact: true }).first().click();
/**
 * Compares the whole list of checked radios in page order, so a missing, additional or swapped
 * choice fails.
 */
const hasChosen = (page: Page, ...names: string[]) =>
  eventually(async () => {
    const chosen = await page.getByRole('radio', { checked: true }).allInnerTexts();
    assert.deepEqual(chosen, names);
  });
/** The bottom bar's button, by its label and the product's name. */
const bar = (page: Page, label: string, product: string) =>
  button(page, new RegExp(`^${label} ${product}`));

test('the cart gets the size and colour that were chosen, and as many, once the button was pressed', async () => {
  const coat = 'Chaqueta impermeable';
  const page = await shop.open('/plp-search/?term=chaqueta');
  await see(page, '$ 90.930');
  // The first SKU, which is blue, is sold out.
  await page.locator('img[src*="-s-rojo"]').first().waitFor();
  await page.getByText(coat).first().click();
  await hasChosen(page, 'S', 'Rojo');
  const top = async (place: Locator) => (await place.boundingBox())!.y;
  // The distance between two elements rather than a position, so scrolling in between makes no
  // difference.
  const aboveChoices = async () =>
    (await top(page.getByRole('radiogroup').first())) - (await top(page.getByText('Sku:')));
  const before = await aboveChoices();
  await choose(page, 'Verde');
  await see(page, 'No tenemos esta combinación');
  assert.equal(await aboveChoices(), before, 'the choices moved');
  assert.ok(await bar(page, 'Agregar', coat).isDisabled());
  assert.deepEqual(await findBarriers(page), []);
  await choose(page, 'Rojo');
  await choose(page, 'L');
  await see(page, '$ 97.930');
  await page.getByRole('img', { name: 'Antes: $ 139.900' }).waitFor();
  await onCard(page, 'more', coat).click();
  // Raising the count to 2 is a matter of the page alone; the cart is still empty.
  await button(page, 'Carrito vacío').waitFor();

  await bar(page, 'Agregar', coat).click();
  await enterAddress(page);
  await confirm(page);
  // The product goes in once the address is confirmed, with no second press.
  await bar(page, 'Agregado', coat).waitFor();
  await hasChosen(page, 'L', 'Rojo');
  await storeHas(page, { [coat]: 2 });
  const { items } = await orderForm(page);
  assert.equal(items[0].skuName, 'L Rojo');

  await page.goto(`${shop.url()}/cart/customer`);
  await page.getByText(coat).first().click();
  await bar(page, 'Agregado', coat).waitFor();
  // Coming from the cart, the page starts with the SKU in the cart, not with "S Rojo" as it did
  // from the list.
  await hasChosen(page, 'L', 'Rojo');

  // The cart has none of another size.
  await choose(page, 'S');
  await bar(page, 'Agregar', coat).waitFor();
  await choose(page, 'L');
  // Two taps bring the count from 2 to 0, which turns the button into "Eliminar". The cart is
  // emptied by pressing that, not by the taps.
  for (let tap = 0; tap < 2; tap++) await onCard(page, 'fewer', coat).click();
  await bar(page, 'Eliminar', coat).click();
  await button(page, 'Carrito vacío').waitFor();
  await storeHas(page, {});
});

test('card, page and cart say the same, whatever becomes of an answer', async () => {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  await page.goto(`${shop.url()}/plp-search/?term=termo`);
  const flask = 'Termo de acero';
  await onCard(page, 'add', flask).click();
  await storeHas(page, { [flask]: 1 });

  await page.getByText(flask).first().click();
  await bar(page, 'Agregado', flask).waitFor();
  await onCard(page, 'more', flask).click();
  await bar(page, 'Actualizar', flask).waitFor();
  // The page says 2 and the cart 1. Leaving without pressing "Actualizar" drops the change, so the
  // card still says 1.
  await page.goBack();
  await cardSays(page, flask, 1);

  await page.getByText(flask).first().click();
  // Starting from 1, thirty taps would make 31, which is above the limit of 25 that is then
  // announced.
  for (let tap = 0; tap < 30; tap++) await onCard(page, 'more', flask).click();
  await hear(page, 'No puedes agregar más de 25 unidades');
  // Two troubles for one update: its first answer gets lost, and the stock falls to 4 after the
  // page has let the customer choose more. Page, cart and card must all end at 4.
  await shop.control('POST', 'faults', { match: 'updateItems', kind: 'lose-answer', times: 1 });
  const id = (await orderForm(page)).items[0].id;
  await shop.control('PUT', `stock/${id}`, { stock: 4 });
  await bar(page, 'Actualizar', flask).click();
  await hear(page, 'Número de unidades no disponibles');
  await bar(page, 'Agregado', flask).waitFor();
  await storeHas(page, { [flask]: 4 });
  await page.goBack();
  await cardSays(page, flask, 4);
});

test('what the chain has run out of is bought from the partner who has it', async () => {
  const page = await shop.open('/product/cafetera-italiana-6-tazas-ollaria/p');
  await see(page, 'Cocinas del Valle');
  await bar(page, 'Agregar', 'Cafetera').click();
  await enterAddress(page);
  await confirm(page);
  await storeHas(page, { Cafetera: 1 });
  const { items } = await orderForm(page);
  // The price is in hundredths: 79_900_00 is 79.900.
  assert.deepEqual([items[0].seller, items[0].price], ['cocinas-del-valle', 79_900_00]);

  await page.goto(`${shop.url()}/product/tetera-esmaltada-2-litros-ollaria/p`);
  await see(page, 'Agotado');
  assert.ok(await bar(page, 'Agregar', 'Tetera').isDisabled());
});

test('an address can name the SKU, also after it was loaded again', async () => {
  // The SKU part must be encoded, since a bare "#" would cut the address off there.
  // "Color:#f2c230&quantity:25" becomes "Color%3A%23f2c230%26quantity%3A25".
  const link = (slug: string, sku: string) => `/product/${slug}/p/${encodeURIComponent(sku)}`;
  const coat = link('chaqueta-impermeable-para-mujer-lunatela', 'Color:Verde&Talla:M&quantity:25');
  const page = await shop.open(coat);
  await see(page, 'Talla');
  // The address names colour before size, while the page lists size first.
  await hasChosen(page, 'M', 'Verde');

  await page.goto(shop.url() + link('termo-de-acero-500-ml-ollaria', 'Color:#f2c230&quantity:25'));
  await page.reload();
  await see(page, 'Color');
  await hasChosen(page, 'Amarillo');
});

test('of a kit one buys the whole, or the parts that one wants', async () => {
  const kit = 'Combo parrillero para cuatro';
  const page = await shop.open('/plp-search/?term=combo');
  await page.getByText(kit).first().click();
  await press(page, 'Elige qué llevar');
  // The button scrolls the page, so the heading's distance from the top of the window is measured
  // until it is below 100.
  await eventually(async () => {
    const { y } = (await page.getByRole('heading', { name: 'Elige qué llevar' }).boundingBox())!;
    assert.ok(y < 100, `the parts begin at ${y}`);
  });
  await onCard(page, 'more', 'Punta').click();
  await onCard(page, 'more', 'Arepa').click();
  await onCard(page, 'more', 'Arepa').click();
  await bar(page, 'Agregar', kit).click();
  await enterAddress(page);
  await confirm(page);
  // What was chosen still stands.
  await see(page, 'Total: $ 32.830');
  // Unlike a single product, a kit isn't added by confirming the address; the button has to be
  // pressed again.
  await storeHas(page, {});
  await bar(page, 'Agregar', kit).click();
  await bar(page, 'Agregado', kit).waitFor();
  // The chosen parts are lines of their own in the cart, without the kit.
  await storeHas(page, { Punta: 1, Arepa: 2 });

  await page.goBack();
  await onCard(page, 'add', kit).click();
  await cardSays(page, kit, 1);
  await page.getByText(kit).first().click();
  // The whole kit from the card joins the parts that are already there: 32.830 for the parts and
  // 52.770 for the kit make 85.600.
  await see(page, 'Total: $ 85.600');
  await onCard(page, 'fewer', 'Punta').click();
  await bar(page, 'Actualizar', kit).click();
  await storeHas(page, { Arepa: 2, Combo: 1 });

  // The id is worked out from the SKU's name. The stock is emptied on the server while the page
  // still offers the guacamole, so the refusal comes when the button is pressed.
  const guacamole = idOf('SKU guacamole-huertalia-x-200-g');
  await shop.control('PUT', `stock/${guacamole}`, { stock: 0 });
  await onCard(page, 'more', 'Guacamole').click();
  await see(page, 'Total: $ 73.050');
  await bar(page, 'Agregar', kit).click();
  await hear(page, 'Producto no disponible');
  // The guacamole's 10.900 leave the total again, from 73.050 to 62.150, and the cart keeps what
  // it had.
  await see(page, 'Total: $ 62.150');
  await storeHas(page, { Arepa: 2, Combo: 1 });
});

test('an appliance takes its warranty along until the customer declines it', async () => {
  const name = 'Televisor LED 32';
  const page = await shop.open('/plp-search/?term=televisor');
  await onCard(page, 'add', name).waitFor();
  await page.getByText(name).first().click();
  // The warranty is chosen from the start, and goes into the cart as a line of its own.
  await page.getByRole('radio', { name: '12 Meses $ 49.900', checked: true }).waitFor();
  await bar(page, 'Agregar', name).click();
  await enterAddress(page);
  await confirm(page);
  await storeHas(page, { [name]: 1, Garantía: 1 });

  await choose(page, 'Sin Garantía');
  await onCard(page, 'more', name).click();
  await bar(page, 'Actualizar', name).click();
  await bar(page, 'Agregado', name).waitFor();
  // One update both raises the count and takes the warranty out.
  await storeHas(page, { [name]: 2 });

  await page.reload();
  // After loading again the choice follows the cart, which has no warranty, and not the default.
  await page.getByRole('radio', { name: 'Sin Garantía', checked: true }).waitFor();
  await bar(page, 'Agregado', name).waitFor();
  await choose(page, '12 Meses $ 49.900');
  await bar(page, 'Actualizar', name).click();
  await bar(page, 'Agregado', name).waitFor();
  // The warranty counts along with the appliance: two televisions, two warranties.
  await storeHas(page, { [name]: 2, Garantía: 2 });
});

test('a description is read, never run, and its links lead on inside the app', async () => {
  // One flag for all the ways in which markup could run code; the frame sets it on its parent. The
  // style and the huge box run nothing, but would hide or cover the page.
  const attack = 'window.attacked = true';
  const hostile = `<script>${attack}</script><img src="x" onerror="${attack}"><svg onload="${attack}"></svg>
    <iframe srcdoc="<script>parent.attacked = true</script>"></iframe><style>* { display: none !important }</style>
    <div style="position:fixed;top:0;left:0;width:9999px;height:9999px;z-index:9999" onclick="${attack}">Ganaste</div>
    <p><a href="javascript:${attack}">Reclama</a></p><meta http-equiv="refresh" content="0;url=https://otra.example">
    <a href="/supermercado/despensa/granos" onclick="${attack}">Más granos</a>`;
  // Another page is opened first, so that the route is in place before the product is asked for.
  const page = await shop.open('/home');
  await page.route('**/graphql/v1*', async (route) => {
    const answer = await route.fetch();
    const body = await answer.json();
    // Answers without a product pass through as they came.
    if (body.data?.product) body.data.product.description = hostile;
    await route.fulfill({ response: answer, json: body });
  });
  await page.goto(`${shop.url()}/product/arroz-blanco-premium-granavera-x-500-g/p`);
  // These clicks also prove the layout: the text must be visible, and the box must not lie over
  // the link.
  await page.getByText('Ganaste').click();
  await page.getByText('Reclama').click();
  // Waits for handlers that are still running, so none is cut off halfway.
  await page.unrouteAll({ behavior: 'wait' });
  assert.equal(await page.evaluate(() => 'attacked' in window), false);
  assert.equal(await page.locator('iframe').count(), 0);

  await page.getByRole('tab', { name: 'Especificaciones' }).click();
  await see(page, 'Granavera');
  await page.getByRole('tab', { name: 'Descripción' }).click();
  await page.getByRole('link', { name: 'Más granos' }).click();
  // The link's plain path is turned into the app's own route for that category.
  await page.waitForURL('**/plp-search/supermercado/despensa/granos');
});

test('pictures stay while a product loads, are turned, and follow the chosen colour; a video plays in place', async () => {
  const page = await shop.open('/plp-search/?term=diadema');
  const headphones = page.getByText('Audífonos inalámbricos').first();
  await headphones.waitFor();
  const firstPicture = page.getByRole('img', { name: 'Imagen 1 de' }).locator('img').last();
  // A handle stays with one DOM node, whereas a locator would look the picture up again and accept
  // a replacement. That is how isConnected can tell that the same picture outlived the loading.
  let first: ElementHandle<Element> | null = null;
  await unheard(page, async () => {
    await headphones.click();
    first = await firstPicture.elementHandle();
  });
  const dot = (name: string) => page.getByRole('button', { name: `Ver ${name}` });
  await dot('video 4').waitFor();
  assert.ok(await first!.evaluate((element) => element.isConnected));

  await dot('imagen 2').click();
  await page.locator('[aria-label="Ver imagen 2"][aria-current=true]').waitFor();
  await choose(page, 'Negro');
  // Another colour brings the gallery from picture 2 back to the first, which now shows that
  // colour.
  await page.locator('[aria-label="Ver imagen 1"][aria-current=true]').waitFor();
  assert.match((await firstPicture.getAttribute('src'))!, /negro\.svg$/);

  const player = page.frameLocator('iframe[title="Video 3 de 4"]');
  await dot('video 3').click();
  // Until the page of the video has settled, a picture lies over it and takes the click.
  await eventually(async () => {
    await player.getByRole('button', { name: 'Reproducir' }).click();
    assert.ok(await player.getByRole('button', { name: 'Pausar' }).isVisible());
  });
  assert.equal(await player.getByText('Más videos').count(), 0);
  await button(page, 'Carrito vacío').click();
  // Moving on to the cart has to remove the frame, as a hidden one could play on.
  await page.locator('iframe').waitFor({ state: 'detached' });
});

test('a card, the search and the cart share a small picture; the page begins with it, and has the upload', async () => {
  const name = 'arroz-blanco-premium-granavera-x-500-g';
  // The same name gives two addresses: with "-150-150" the small picture, with nothing added the
  // upload.
  const [small, upload] = ['-150-150', ''].map((size) => uploadAddress(name, shop.url(), size));
  const widthOf = async (page: Page, address: string) => {
    const picture = page.locator(`img[src="${address}"]`).filter({ visible: true }).first();
    // Until the picture is decoded, naturalWidth may still be 0.
    await picture.evaluate((image: HTMLImageElement) => image.decode());
    return picture.evaluate((image: HTMLImageElement) => image.naturalWidth);
  };

  const page = await shop.open(`/plp-search/?term=${name.replaceAll('-', ' ')}`);
  const list = page.url();
  assert.equal(await widthOf(page, small!), 150);
  let letGo = () => {};
  // The promise runs its function at once, so letGo is the real release before the route can wait
  // on it. Holding the upload back leaves time to see the small picture in its place.
  const held = new Promise<void>((resolve) => (letGo = resolve));
  await page.route(upload!, async (request) => {
    await held;
    await request.continue();
  });
  await page.locator(`img[src="${small}"]`).first().click();
  await page.waitForURL('**/product/**');
  const large = page.getByRole('img', { name: 'Imagen 1 de' });
  assert.equal(await large.locator(`img[src="${small}"]`).count(), 1);
  letGo();
  await large.locator(`img[src="${small}"]`).waitFor({ state: 'detached' });
  assert.equal(await widthOf(page, upload!), 1000);

  // By its whole name: other rice is recommended on the page.
  await bar(page, 'Agregar', 'Arroz blanco premium Granavera x 500 g').click();
  await enterAddress(page);
  await confirm(page);
  await storeHas(page, { Arroz: 1 });
  await page.goto(`${shop.url()}/cart/customer`);
  assert.equal(await widthOf(page, small!), 150);

  await page.goto(`${shop.url()}/home`);
  const search = 'Encuentra todo lo que necesitas';
  await press(page, search);
  await page.getByPlaceholder(search).fill('arroz blanco premium');
  assert.equal(await widthOf(page, small!), 150);

  // When the small picture can't be had, the list falls back to the upload, 1000 wide.
  await page.route(small!, (request) => request.fulfill({ status: 404 }));
  await page.goto(list);
  assert.equal(await widthOf(page, upload!), 1000);
});

test('products recommended below a product open on top of it, and the way back leads through them', async () => {
  const page = await shop.open('/product/arroz-blanco-premium-granavera-x-1-kg/p');
  // Pages below the open one may stay in the document with the same texts, so the visible one is
  // picked out.
  const shelf = page.getByText('Otros también vieron').filter({ visible: true });
  const scrollToShelf = async () => {
    // The wheel scrolls whatever lies under the mouse, so the mouse must first be over the visible
    // product.
    await page.getByText(/^Sku:/).filter({ visible: true }).hover();
    await page.mouse.wheel(0, 3000);
    await shelf.scrollIntoViewIfNeeded();
  };
  const open = (name: string) => page.getByText(name).filter({ visible: true }).first().click();

  await eventually(async () => {
    // The page above the shelf may grow meanwhile, and push the shelf out of sight.
    await scrollToShelf();
    const events: { name: string }[] = await shop.control('GET', 'events');
    // However often the scrolling is repeated, the view may be reported just once.
    assert.equal(events.filter(({ name }) => name === 'af_modelo1_pdp_view_v3').length, 1);
  });
  await open('Arroz blanco Doña Norva x 500 g');
  await page.waitForURL('**/product/arroz-blanco-dona-norva-x-500-g/**');
  await scrollToShelf();
  await open('Arroz integral Granavera x 500 g');
  await page.waitForURL('**/product/arroz-integral-granavera-x-500-g/**');

  await page.goBack();
  await page.waitForURL('**/product/arroz-blanco-dona-norva-x-500-g/**');
  // The page is still where it was left, at its last shelf.
  assert.ok(await shelf.isVisible());
  await page.goBack();
  await page.waitForURL('**/product/arroz-blanco-premium-granavera-x-1-kg/p');
});
