import assert from 'node:assert/strict';
import { after, afterEach, before, beforeEach } from 'node:test';

import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';

import { createStoreServer, type StoreServer } from '../../store-server/createStoreServer';
import { controlStore } from '../controlStore';

import { patience } from './eventually';
import { watchPages } from './watchPage';

const phone = {
  viewport: { width: 360, height: 640 },
  locale: 'es-CO',
  hasTouch: true,
  // Animations would look different in each picture.
  reducedMotion: 'reduce',
} as const;

/** A fresh shop for each test of a file: its server, and a phone-sized browser without a past. */
export function openShop({ appFolder = 'dist', browserArguments = [] as string[] } = {}) {
  let server: StoreServer;
  let browser: Browser;
  let context: BrowserContext;
  let fault: Error | undefined;

  before(async () => {
    server = await createStoreServer({ port: 0, appFolder });
    browser = await chromium.launch({
      executablePath: process.env.CHROMIUM,
      args: browserArguments,
      timeout: patience,
    });
  });
  beforeEach(async () => {
    await control('POST', 'reset');
    fault = undefined;
    context = await newPhone();
  });
  afterEach(async () => {
    await Promise.all(browser.contexts().map((each) => each.close()));
    assert.ifError(fault);
  });
  after(async () => {
    await browser?.close();
    await server?.close();
  });

  async function newPhone(): Promise<BrowserContext> {
    const context = await browser.newContext(phone);
    context.setDefaultTimeout(patience);
    await watchPages(context, (error) => {
      fault ??= error;
      // Ends everything that the journey waits for in this browser, with what its page did wrong.
      context.close({ reason: String(fault.stack) }).catch(() => {});
    });
    return context;
  }

  /** Opens the app at a path. What the page's script throws fails the test. */
  async function openOn(context: BrowserContext, path: string): Promise<Page> {
    const page = await context.newPage();
    await page.goto(server.url + path);
    return page;
  }

  /** Makes several visits at a time, each with a phone of its own: none changes what another one sees. */
  async function visitEach<Aim>(
    aims: Aim[],
    visit: (aim: Aim, open: (path: string) => Promise<Page>) => Promise<void>,
  ) {
    const waiting = [...aims];
    const visitor = async () => {
      for (let aim = waiting.shift(); aim !== undefined; aim = waiting.shift()) {
        const context = await newPhone();
        await visit(aim, (path) => openOn(context, path));
        await context.close();
      }
    };
    await Promise.all(Array.from({ length: 6 }, visitor));
  }

  const control = (method: string, path: string, body?: unknown) =>
    controlStore(server.url, method, path, body);

  return {
    open: (path = '/') => openOn(context, path),
    visitEach,
    url: () => server.url,
    offline: (is: boolean) => context.setOffline(is),
    control,
  };
}
