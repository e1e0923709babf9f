/*
 * Shows a barcode to the browser's fake camera and expects the app to read it and open the
 * product. The barcode is asked of the store first, drawn into a film, and played to the app in
 * place of a camera picture. The film has to be written before the scanner is opened.
 */
import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { test } from 'node:test';

import { writeBarcodeFilm } from './barcodeFilm';
import { openShop } from './shop';
import { openHome } from './shopper';
import { hear } from './watchPage';

const folder = resolve('build', 'test');
const film = join(folder, 'barcode.y4m');
/**
 * The browser gets the path of the film when it starts, before the test has written anything
 * there, so both must use the same `film`.
 */
const shop = openShop({
  browserArguments: [
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  ],
});

async function findProduct(fullText: string): Promise<{ name: string; barcode: string }> {
  // One result is enough, as just the first is used. A text that finds nothing makes `product`
  // undefined, and the test ends with an error below.
  const query = `query ($fullText: String) {
    productSearch(fullText: $fullText, from: 0, to: 0) { products { productName items { ean } } }
  }`;
  const answer = await fetch(`${shop.url()}/_v/private/graphql/v1`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query, variables: { fullText } }),
  });
  const { data }: any = await answer.json();
  const [product] = data.productSearch.products;
  return { name: product.productName, barcode: product.items[0].ean };
}

test('the barcode on a package finds its product', async () => {
  const { name, barcode } = await findProduct('arroz');
  mkdirSync(folder, { recursive: true });
  writeBarcodeFilm(film, barcode);

  const page = await openHome(shop);
  // Listening begins once the home is open, so the set holds the origins asked from the scanning
  // onwards.
  const hosts = new Set<string>();
  page.on('request', (request) => hosts.add(new URL(request.url()).origin));
  await page.getByRole('button', { name: 'Encuentra todo lo que necesitas' }).click();
  await page.getByRole('button', { name: 'Escanear un código de barras' }).click();
  await hear(page, '¡Código leído con éxito!');
  await page.waitForURL((url) => url.href.includes(barcode));
  await page.getByRole('button', { name }).first().waitFor();
  // The barcode reader ships with the app, and isn't loaded from elsewhere.
  assert.deepEqual([...hosts], [shop.url()]);
});
