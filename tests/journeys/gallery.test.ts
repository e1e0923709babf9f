/*
 * Opens each piece of the gallery at two phone sizes, fails if it scrolls sideways or has
 * barriers, and writes a picture of it at each size. The titles are read from the links of the
 * contents page, and the same text then finds the link, the heading and the name of the picture's
 * file.
 */
import assert from 'node:assert/strict';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { settle, settledPicture } from './watchPage';

const shop = openShop({ appFolder: join('build', 'developers') });
const pictures = join('build', 'test', 'gallery');
const phones = [
  { width: 360, height: 640 },
  { width: 390, height: 844 },
];

test('every piece of the kit fits its phone and is open to everybody; pictures lie in build/test', async () => {
  mkdirSync(pictures, { recursive: true });
  const contents = await shop.open('/galeria');
  await contents.getByRole('link').first().waitFor();
  const titles = await contents.getByRole('link').allTextContents();
  // Without titles the visits below would check nothing and the test would pass.
  assert.ok(titles.length > 5);

  // Barriers are gathered and compared at the end, so that one piece doesn't keep those of the
  // others from being reported.
  const barriers: string[] = [];
  await shop.visitEach(titles, async (title, open) => {
    const page = await open('/galeria');
    // A countdown of a minute would keep its page from ever coming to rest.
    await page.clock.setFixedTime(new Date());
    await page.getByRole('link', { name: title, exact: true }).click();
    const heading = page.getByRole('heading', { name: title, exact: true });
    await heading.waitFor();
    // Loads the page again, so that the list of contents isn't beneath it.
    await page.reload();
    await heading.waitFor();
    for (const phone of phones) {
      await page.setViewportSize(phone);
      await settle(page);
      const hidden = await page.evaluate(measureScrolling);
      assert.equal(hidden.sideways, 0, `${title} is wider than ${phone.width}`);
      // The window grows by what lies below the fold, so that the picture shows the whole piece:
      // with 200 pixels hidden, the phone of 640 becomes 840 high.
      await page.setViewportSize({ ...phone, height: phone.height + hidden.below });
      const picture = await settledPicture(page);
      writeFileSync(join(pictures, `${title}-${phone.width}.png`), picture);
    }
    for (const barrier of await findBarriers(page)) barriers.push(`${title}: ${barrier}`);
  });
  assert.deepEqual(barriers, []);
});

/** How much of the page's own scrolling body lies out of sight. */
function measureScrolling() {
  // Runs in the browser, so it can't use anything from this module. The scrolling body is the
  // first element two levels above a heading whose overflow isn't `visible`.
  const body = Array.from(document.querySelectorAll('h1, h2, [role=heading]'))
    .map((heading) => heading.parentElement?.parentElement)
    .find((element) => element && getComputedStyle(element).overflowY !== 'visible')!;
  return {
    below: body.scrollHeight - body.clientHeight,
    sideways: body.scrollWidth - body.clientWidth,
  };
}
