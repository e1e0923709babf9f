import { test } from 'node:test';

import { publishByOtherHands } from './publishByOtherHands';
import type { Shop } from './shopper';

/** Walks a journey on the screens that ship with the app, and on those of people who don't know its code. */
export function testTwice(
  shop: Pick<Shop, 'url' | 'control'>,
  name: string,
  journey: () => Promise<void>,
) {
  test(name, journey);
  test(`${name}, on screens by other hands`, async () => {
    await publishByOtherHands(shop);
    await journey();
  });
}
