/*
 * Checks when the invitation to sign in stands on the home: for a guest at each visit, however it
 * was closed before, and for a customer not at all. `leaveInvitation` gives both tests the locator
 * whose presence they then wait for or count.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { findBarriers } from './audit';
import { openShop } from './shop';
import { signIn } from './shopper';
import { leaveInvitation, settle } from './watchPage';

const shop = openShop();

test('a guest is invited to sign in at each visit of the home, and nowhere else', async () => {
  const page = await shop.open();
  const invitation = await leaveInvitation(page);
  await page.getByRole('link', { name: 'Iniciar sesión más tarde' }).click();
  await invitation.waitFor();
  assert.equal(page.url(), `${shop.url()}/home`);
  assert.deepEqual(await findBarriers(page), []);

  // Each way expects an open invitation and closes it. The loop opens it again by leaving the home
  // and coming back, so the next way, and the sign-in after the loop, find it open.
  const waysOut = [
    () => page.keyboard.press('Escape'),
    async () => {
      // The background takes no press at first, so that a double tap on what has opened the invitation doesn't close
      // it.
      await page.waitForFunction(
        () => document.elementFromPoint(180, 100)?.getAttribute('tabindex') === '-1',
      );
      await page.mouse.click(180, 100);
    },
    () => invitation.getByRole('button', { name: 'Cerrar' }).click(),
  ];
  for (const close of waysOut) {
    await close();
    await invitation.waitFor({ state: 'detached' });
    // Once detached, the invitation could still come back by itself, so it is counted again when
    // the page is at rest.
    await settle(page);
    assert.equal(await invitation.count(), 0);
    await page.getByRole('tab', { name: 'Categorías' }).click();
    await page.waitForURL('**/home/categories');
    await page.getByRole('tab', { name: 'Tienda' }).click();
    await invitation.waitFor();
  }

  await invitation.getByRole('button', { name: 'Iniciar sesión' }).click();
  await page.getByRole('textbox', { name: 'Correo electrónico' }).waitFor();
  assert.equal(await invitation.count(), 0);
  // Coming back through the browser's history counts as a visit too.
  await page.goBack();
  await invitation.waitFor();
});

test('a customer is not', async () => {
  const [email, password] = ['ana@example.co', 'Mango-42'];
  await shop.control('POST', 'customers', { email, password });
  const page = await signIn(shop, email, password);
  const invitation = await leaveInvitation(page);
  // Absence proves something only after the page has had its time to bring the invitation.
  await settle(page);
  assert.equal(await invitation.count(), 0);
});
