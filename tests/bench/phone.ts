import { join } from 'node:path';

import type { Browser, Page } from 'playwright-core';

const slowness = 4;
const dot = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64');

/** A new phone with a slow processor. Its pages count what they draw. */
export async function openPhone(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 360, height: 640 } });
  const page = await context.newPage();
  const cpu = await context.newCDPSession(page);
  await cpu.send('Emulation.setCPUThrottlingRate', { rate: slowness });
  await page.addInitScript({ path: join('tests', 'bench', 'countDraws.js') });
  // Each line of the console would be sent to this program, which no phone does.
  await page.addInitScript('console.log = console.debug = () => {}');

  // The local store draws its pictures as vectors, which browsers draw by themselves, unlike photos.
  await page.route('**/_pictures/**', (route) =>
    route.fulfill({ contentType: 'image/gif', body: dot }),
  );
  return page;
}

export const middle = (values: number[]) =>
  values.sort((one, other) => one - other)[Math.floor(values.length / 2)]!;
