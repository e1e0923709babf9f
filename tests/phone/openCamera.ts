/*
 * Writes a phone's views to an HTML file, loads it in Chromium and saves a screenshot beside it.
 * Calls of take share one browser page and one counter, so each has to finish before the next
 * begins. After close, no more pictures can be taken.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

import { chromium } from 'playwright-core';

import { knownStore } from './Network';
import type { Phone } from './Phone';
import { draw } from './picture';

/** Takes pictures of a phone's screens, as a browser draws them, and numbers them. */
export async function openCamera(folder: string, store: string) {
  mkdirSync(folder, { recursive: true });
  // playwright-core downloads no browser of its own, so CHROMIUM gives the path of one.
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage({ deviceScaleFactor: 2 });
  const addressOf = (url: string) => url.replace(knownStore, store);
  let count = 0;

  return {
    async take(phone: Phone, name: string) {
      const { name: system, screen } = phone.model;
      const file = join(folder, `${system}.html`);
      writeFileSync(file, draw(phone, addressOf));
      await page.setViewportSize({ width: screen.width, height: screen.height });
      await page.goto(pathToFileURL(file).href);
      const place = String(++count).padStart(3, '0');
      // "Cart: 2 items!" becomes Cart-2-items.
      const words = name.replace(/[^\p{L}\d]+/gu, '-').replace(/^-|-$/g, '');
      await page.screenshot({ path: join(folder, `${system}-${place}-${words}.png`) });
    },
    close: () => browser.close(),
  };
}
