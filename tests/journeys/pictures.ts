import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { createStoreServer } from '../../store-server/createStoreServer';

import { confirm, enterAddress, enterExpress } from './shopper';
import { settledPicture, watchPages } from './watchPage';

/** What README.md shows of the app. */

const folder = join('docs', 'pictures');
const field = 'Encuentra todo lo que necesitas';

const views: Record<string, [path: string, reach?: (page: Page) => Promise<void>]> = {
  home: ['/home'],
  express: ['/home', enterExpress],
  list: ['/plp-search/supermercado/despensa'],
  product: ['/product/crema-para-peinar-rizos-definidos-rizolea/p'],
  search: [
    '/home',
    async (page) => {
      await page.getByRole('button', { name: field }).click();
      await page.getByPlaceholder(field).fill('arroz');
      await page.getByText('Productos relacionados').waitFor();
    },
  ],
};

async function takePictures(appFolder: string) {
  mkdirSync(folder, { recursive: true });
  const server = await createStoreServer({ port: 0, appFolder });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const [name, [path, reach]] of Object.entries(views)) {
    const phone = await browser.newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 1.5,
      locale: 'es-CO',
      hasTouch: true,
      reducedMotion: 'reduce',
    });
    await watchPages(phone);
    const page = await phone.newPage();
    // In the middle of a city both stores deliver.
    await page.goto(`${server.url}/geo/address`);
    await enterAddress(page);
    await confirm(page);
    await page.goto(server.url + path);
    await page.getByText('$').first().waitFor();
    await reach?.(page);
    await settledPicture(page);
    await page.screenshot({ path: join(folder, `${name}.png`), animations: 'disabled' });
    await phone.close();
  }
  await browser.close();
  await server.close();
}

takePictures(process.argv[2]!).catch((error) => {
  console.error(error);
  process.exit(1);
});
