/*
 * Checks that a value can be read until its days are over, and that the customer's token lies in
 * the protected storage while the checkout's id lies in the plain one.
 */
import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';

import { cookies } from './cookies';

const day = 24 * 60 * 60_000;
afterEach(() => jest.useRealTimers());

test.each([
  ['shopify_checkoutId', storage],
  ['shopify_customerToken', protectedStorage],
])('%s lasts its days, in the right place', async (name, place) => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  expect(await cookies.get(name)).toBeUndefined();
  await cookies.set(name, 'a=1; "b"', { expires: 30 });
  expect(await place.getItem(name)).toContain('a=1');
  jest.setSystemTime(Date.now() + 29 * day);
  expect(await cookies.get(name)).toBe('a=1; "b"');
  // 29 days and one more make 30: `until` now equals the present moment, and `get` wants it
  // strictly later.
  jest.setSystemTime(Date.now() + day);
  expect(await cookies.get(name)).toBeUndefined();
});
