import { join } from 'node:path';

import type { Browser, Page } from 'playwright-core';

const slowness = 4;
const dot = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64');

/** Opens a phone with a slow processor, whose pages count what they draw. */
export async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const page = await context.newPage();
  const cpu = await context.newCDPSession(page);
  await cpu.send('Emulation.setCPUThrottlingRate', { rate: slowness });
  await page.addInitScript({ path: join('tests', 'bench', 'countDraws.js') });
  // Playwright sends each line of the console to this program, which costs time that no phone needs.
  await page.addInitScript('console.log = console.debug = () => {}');

  // The local store's pictures are vectors, which take a browser more time than photos. A dot stands in for each.
  await page.route('**/_pictures/**', (route) =>
    route.fulfill({ contentType: 'image/gif', body: dot }),
  );
  return page;
}

export const middle = (values: number[]) =>
  values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!;
