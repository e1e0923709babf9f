/*
 * Checks when the pop-ups of the home appear, what they cover and when they return. Each test
 * publishes the home with one more block through addToHome before opening it, since the page has
 * to load with that content. The first test then moves the browser's clock and reloads to see how
 * long a promotion stays away; the second leaves and comes back instead.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import type { BlockNode, Blocks } from '@/framework/documents';

import { findBarriers } from './audit';
import { importContent } from './importContent';
import { openShop } from './shop';
import { press, publish } from './shopper';

const shop = openShop();

/** The home gets something more from the content team. */
async function addToHome(node: BlockNode) {
  const blocks: Blocks = (await importContent('blocks', shop.url())).default;
  const home = blocks['store.home']!;
  // Builds new objects around the added node rather than pushing into the imported content, which
  // stays as it was. The other blocks are published along with the home.
  const content = { ...blocks, 'store.home': { ...home, children: [...home.children, node] } };
  await publish(shop, { content });
}

const popUp = (page: Page, name: string) => page.getByRole('dialog', { name });
const tabs = (page: Page) => page.getByRole('tablist').last();
const search = (page: Page) =>
  page.getByRole('button', { name: 'Encuentra todo lo que necesitas' });

test('a promotion comes after an update, and not again before its minutes are over', async () => {
  await addToHome({
    componentName: 'pop-up',
    name: 'PopUpUpdate',
    props: {
      button: { link: 'https://example.co/app' },
      openWith: { active: true },
      enableClose: true,
    },
  });
  const page = await shop.open('/home');
  await page.clock.install();
  // The page was opened before the clock was installed, so it is loaded again to run under that
  // clock from its start.
  await page.reload();
  // The update comes back at every load and stands before the promotion, so each visit has to get
  // past it. The tab bar must be gone while it is open and return once it is closed.
  const passUpdate = async () => {
    await popUp(page, 'Actualización').waitFor();
    await tabs(page).waitFor({ state: 'hidden' });
    await press(page, 'Cerrar');
    await tabs(page).waitFor();
  };

  await popUp(page, 'Actualización').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await passUpdate();
  await popUp(page, 'Promoción').waitFor();
  // The home below it can't be reached, also not by a screen reader.
  assert.equal(await search(page).count(), 0);
  await page.keyboard.press('Escape');
  await search(page).waitFor();

  // Three minutes after the promotion was closed it stays away; one more below makes four, and it
  // is back.
  await page.clock.fastForward(3 * 60_000);
  await page.reload();
  await passUpdate();
  // Once the search can be reached, nothing lies over the home, so the single look of count()
  // below is reliable.
  await search(page).waitFor();
  assert.equal(await popUp(page, 'Promoción').count(), 0);

  await page.clock.fastForward(60_000);
  await page.reload();
  await passUpdate();
  await press(page, 'Ver la promoción');
  await page.waitForURL('**/plp-search/?collection=28831');
});

test('one that covers the whole app stays with its screen', async () => {
  await addToHome({
    componentName: 'pop-up-v2',
    props: {
      openWithUpdate: { active: true },
      typeOpenUpdate: 'active',
      titleUpdate: { text: 'Conoce lo nuevo' },
      buttonUpdate: { text: 'Ver más', linkAndroid: 'tyc' },
    },
  });
  const page = await shop.open('/home');
  await popUp(page, 'Actualización').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await press(page, 'Ver más');
  await page.waitForURL('**/tyc');
  // The update was left by its link, not closed, so it hides with the home and is there again on
  // the way back.
  await popUp(page, 'Actualización').waitFor({ state: 'hidden' });
  await page.goBack();
  await popUp(page, 'Actualización').waitFor();
});
