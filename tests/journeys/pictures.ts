import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { type Browser, chromium, type Page } from 'playwright-core';

import { createStoreServer } from '../../store-server/createStoreServer';
import { exampleCustomer as ana } from '../../store-server/exampleCustomer';

import { stepsToOrder } from './paying';
import { confirm, enterAddress, enterExpress, press } from './shopper';
import { settledPicture, watchPages } from './watchPage';

/** The pictures of README.md and docs/pictures.md. */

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
  assistant: [
    '/home',
    async (page) => {
      await page.getByRole('button', { name: /^Hablar con Nua/ }).click();
      await page.getByPlaceholder('Escribe aquí').fill('algo para el desayuno');
      await page.getByRole('button', { name: 'Enviar' }).click();
      await page
        .getByRole('button', { name: /^Más info/ })
        .first()
        .waitFor();
    },
  ],
};

/** An order that is delivered within this hour. */
const onItsWay = '1400000500003-01';

/** What a member sees of their account, from the way in. */
const accountViews: Record<string, (page: Page, url: string) => Promise<void>> = {
  async signIn(page, url) {
    await page.goto(`${url}/auth/signin/vtex-auth`);
    await page.getByRole('textbox', { name: 'Correo electrónico' }).fill(ana.email);
    await page.getByRole('textbox', { name: 'Contraseña' }).fill(ana.password);
  },
  async account(page) {
    await page.getByRole('button', { name: 'Entrar' }).click();
    await page.waitForURL('**/home');
    await page.getByRole('tab', { name: 'Mi cuenta' }).click();
    await press(page, 'Mi cuenta');
  },
  async card(page) {
    await page.getByRole('button', { name: 'Mi QR Puntos Norvanta' }).click();
  },
  async data(page, url) {
    await page.goto(`${url}/my-account/customer`);
    await page.getByText('Datos personales').waitFor();
  },
  async favourites(page, url) {
    await page.goto(`${url}/home`);
    await page.getByRole('tab', { name: 'Mis listas' }).click();
    await page.getByRole('button', { name: /^Ver lista/ }).click();
  },
  async points(page, url) {
    await page.goto(`${url}/puntos_cirel`);
    await page.getByText('Acumulados').first().waitFor();
  },
  async coupons(page, url) {
    await page.goto(`${url}/my-promotions`);
    await page
      .getByRole('button', { name: /^¡Lo quiero!/ })
      .first()
      .waitFor();
  },
  async raffles(page, url) {
    await page.goto(`${url}/my-raffles`);
    await page
      .getByText(/boletas$/)
      .first()
      .waitFor();
  },
  async events(page, url) {
    await page.goto(`${url}/qp_events`);
    await page
      .getByText(/^Hasta/)
      .first()
      .waitFor();
  },
  async openOrders(page, url) {
    await page.goto(`${url}/home`);
    const card = page.getByRole('link', { name: new RegExp(`^Pedido ${onItsWay}`) });
    await card.scrollIntoViewIfNeeded();
  },
  async orders(page) {
    await page.getByRole('tab', { name: 'Mis pedidos' }).click();
    await page.getByText('Valor total').first().waitFor();
  },
  async followed(page, url) {
    await page.goto(`${url}/order-status/${onItsWay}`);
    await page.getByText('Tu repartidor asignado').waitFor();
  },
  async chat(page) {
    await page.getByRole('button', { name: /^Escribirle a/ }).click();
    await page.waitForURL('**/chat_web_frame*');
  },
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
  await watchPages(phone, (error) => {
    throw error;
  });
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
  await fetch(`${server.url}/_store/customers`, { method: 'POST', body: JSON.stringify(ana) });
  const member = await openPhone(browser, server.url);
  for (const [name, reach] of Object.entries(accountViews)) {
    await reach(member, server.url);
    await take(member, name);
  }
  await browser.close();
  await server.close();
}

takePictures(process.argv[2]!).catch((error) => {
  console.error(error);
  process.exit(1);
});
