/*
 * Presses keys and checks where the focus lies after a window has closed, after a stepper has
 * taken the place of a button, and after a sheet has opened. `hasFocus` asks the browser, and
 * `tabTo` repeats that after each Tab.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { openWithAddress, stepsToOrder } from './paying';
import { openShop } from './shop';
import { button, cardSays, onCard, storeHas } from './shopper';
import { settle } from './watchPage';

const shop = openShop();

/**
 * Only the element itself counts, not one inside or around it.
 */
const hasFocus = (place: Locator) =>
  place.evaluate((element) => element === document.activeElement);

/** Goes from one control to the next, at most once round the screen, until this one has the focus. */
async function tabTo(page: Page, name: string) {
  // Tab is pressed before the first look, so a control that has the focus already is found only
  // after a whole round.
  for (let step = 0; step < 40; step++) {
    await page.keyboard.press('Tab');
    if (await hasFocus(button(page, name))) return;
  }
  assert.fail(`Tab passes over "${name}"`);
}

test('who has closed a window comes round to the button that opened it', async () => {
  const page = await openWithAddress(shop);
  await stepsToOrder.cart!(page);
  for (const name of ['Vaciar carrito', 'Ir a pagar']) {
    await tabTo(page, name);
    await page.keyboard.press('Enter');
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await page.getByRole('dialog').waitFor({ state: 'hidden' });
    await settle(page);
    assert.ok(await hasFocus(button(page, name)));
    // Starting from the button itself, this goes once round the screen and shows that the closed
    // window has left no trap on the way.
    await tabTo(page, name);
  }
});

test('the stepper that a press brings has the focus, and one that comes by itself leaves it', async () => {
  const page = await openWithAddress(shop);
  const more = onCard(page, 'more', 'Arroz');
  await onCard(page, 'add', 'Arroz').press('Enter');
  await more.waitFor();
  assert.ok(await hasFocus(more));
  await storeHas(page, { Arroz: 1 });

  // After the reload the stepper comes from what the cart holds and not from a press, so it
  // mustn't take the focus.
  await page.reload();
  await cardSays(page, 'Arroz', 1);
  assert.ok(!(await hasFocus(more)));
});

test('a key that is pressed again doesn’t close the sheet that it has opened, and its cross does', async () => {
  const page = await shop.open('/plp-search/?term=arroz');
  const sheet = page.getByRole('dialog', { name: 'Organizar por' });
  await button(page, /^Organizar por/).press('Enter');
  await sheet.waitFor();
  // This goes to whatever has the focus now, as a key pressed twice would, and not to the button
  // by its name.
  await page.keyboard.press('Enter');
  await settle(page);
  assert.ok(await sheet.isVisible());
  await tabTo(page, 'Cerrar');
  await page.keyboard.press('Enter');
  await sheet.waitFor({ state: 'hidden' });
});
