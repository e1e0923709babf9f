/*
 * Looks for barriers on the app's screens, first on each by its link, then along the way from a
 * full cart to an order. Both tests gather what they find and compare it with an empty list at the
 * end, so that one run names every barrier with its place.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { entriesOf } from '../content/entriesOf';

import { findBarriers } from './audit';
import { importContent } from './importContent';
import { stepsToOrder } from './paying';
import { openShop } from './shop';
import { confirm, enterAddress } from './shopper';

const shop = openShop();

test('no screen keeps anybody out', async () => {
  const { routes } = await importContent('routes', shop.url());
  const links = entriesOf(routes)
    .filter(({ entry }) => !entry.screens)
    .map(({ link }) => link);

  const barriers: string[] = [];
  // Several links are visited at a time, so barriers of different screens may be listed in any
  // order; the link in front tells them apart.
  await shop.visitEach(links, async (link, open) => {
    const page = await open(link);
    for (const barrier of await findBarriers(page)) barriers.push(`${link}: ${barrier}`);
  });
  assert.deepEqual(barriers, []);
});

test('nor does any step from a full cart to its order', async () => {
  const page = await shop.open('/geo/address');
  await enterAddress(page);
  await confirm(page);
  const barriers: string[] = [];
  // The steps build on each other: each starts on the page where the one before has left it, so
  // their order in `stepsToOrder` matters.
  for (const [step, reach] of Object.entries(stepsToOrder)) {
    await reach(page);
    for (const barrier of await findBarriers(page)) barriers.push(`${step}: ${barrier}`);
  }
  assert.deepEqual(barriers, []);
});
