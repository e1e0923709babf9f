import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { type Browser, chromium, type Page } from 'playwright-core';

import { createStoreServer } from '../../store-server/createStoreServer';

import { stepsToOrder } from './paying';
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

/** The steps to an order that are shown; the others only ask something. */
const shownSteps = ['cart', 'offer', 'checkout', 'order'];

async function openPhone(browser: Browser, url: string): Promise<Page> {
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
  await page.goto(`${url}/geo/address`);
  await enterAddress(page);
  await confirm(page);
  return page;
}

async function take(page: Page, name: string) {
  await settledPicture(page);
  await page.screenshot({ path: join(folder, `${name}.png`), animations: 'disabled' });
}

async function takePictures(appFolder: string) {
  mkdirSync(folder, { recursive: true });
  const server = await createStoreServer({ port: 0, appFolder });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  for (const [name, [path, reach]] of Object.entries(views)) {
    const page = await openPhone(browser, server.url);
    await page.goto(server.url + path);
    await page.getByText('$').first().waitFor();
    await reach?.(page);
    await take(page, name);
    await page.context().close();
  }
  const page = await openPhone(browser, server.url);
  for (const [step, reach] of Object.entries(stepsToOrder)) {
    await reach(page);
    if (shownSteps.includes(step)) await take(page, step);
  }
  await browser.close();
  await server.close();
}

takePictures(process.argv[2]!).catch((error) => {
  console.error(error);
  process.exit(1);
});
