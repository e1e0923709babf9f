import { after, before, beforeEach } from 'node:test';

import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';

import { createStoreServer } from '../../store-server/createStoreServer';

type StoreServer = Awaited<ReturnType<typeof createStoreServer>>;

const phone = { width: 360, height: 640 };

/** The page's picture once the app has started and nothing changes any more, but for what turns for ever. */
export async function settledPicture(page: Page): Promise<Buffer> {
  await page.getByRole('progressbar', { name: 'Cargando la tienda' }).waitFor({ state: 'hidden' });
  const look = () => page.screenshot({ animations: 'disabled' });
  let picture = await look();
  for (let still = 0, looks = 0; still < 3 && looks < 30; looks++) {
    await page.waitForTimeout(200);
    const next = await look();
    still = next.equals(picture) ? still + 1 : 0;
    picture = next;
  }
  return picture;
}

/** A fresh shop for each test of a file: its server, and a phone-sized browser without a past. */
export function openShop({ appFolder = 'dist', browserArguments = [] as string[] } = {}) {
  let server: StoreServer;
  let browser: Browser;
  let context: BrowserContext;

  before(async () => {
    server = await createStoreServer({ port: 0, appFolder });
    browser = await chromium.launch({
      executablePath: process.env.CHROMIUM,
      args: browserArguments,
    });
  });
  beforeEach(async () => {
    await context?.close();
    await control('POST', 'reset');
    context = await browser.newContext({
      viewport: phone,
      locale: 'es-CO',
      hasTouch: true,
      // What moves would look different in each picture.
      reducedMotion: 'reduce',
    });
  });
  after(async () => {
    await context?.close();
    await browser?.close();
    await server?.close();
  });

  async function control(method: string, path: string, body?: unknown): Promise<any> {
    const answer = await fetch(`${server.url}/_store/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} /_store/${path}: ${answer.status}`);
    const text = await answer.text();
    return text ? JSON.parse(text) : undefined;
  }

  return {
    /** Opens the app at a path. What the page's script throws fails the test. */
    async open(path = '/'): Promise<Page> {
      const page = await context.newPage();
      page.on('pageerror', (error) => {
        throw error;
      });
      await page.goto(server.url + path);
      return page;
    },
    url: () => server.url,
    offline: (is: boolean) => context.setOffline(is),
    control,
  };
}
