/*
 * Follows an access token between open and protected storage as tokenStore reads, moves and clears
 * it. Each test starts from a protected pair with nothing lying open, then puts 'open' where an
 * older token would be.
 */
import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';

import { tokenStore } from './tokenStore';

beforeEach(async () => {
  await tokenStore.write({ accessToken: 'a1', refreshToken: 'r1' });
  await storage.removeItem('accessToken');
});
afterEach(() => jest.restoreAllMocks());

test('a token that lies open moves into the protected storage, where a newer one stays', async () => {
  // Both places hold a token now: the protected 'a1' wins, and the open one is removed rather than
  // moved.
  await storage.setItem('accessToken', 'open');
  expect(await tokenStore.read('accessToken')).toBe('a1');
  expect(await storage.getItem('accessToken')).toBeNull();

  await protectedStorage.removeItem('accessToken');
  await storage.setItem('accessToken', 'open');
  expect(await tokenStore.read('accessToken')).toBe('open');
  expect(await storage.getItem('accessToken')).toBeNull();
  expect(await protectedStorage.getItem('accessToken')).toBe('open');
});

test('a token that the protected storage refuses stays where it is', async () => {
  await protectedStorage.removeItem('accessToken');
  await storage.setItem('accessToken', 'open');
  // Fails once only. `read` removes the open token after the protected write has succeeded, so the
  // second read still finds it and can move it.
  jest.spyOn(protectedStorage, 'setItem').mockRejectedValueOnce(new Error('locked'));
  await expect(tokenStore.read('accessToken')).rejects.toThrow('locked');
  expect(await tokenStore.read('accessToken')).toBe('open');
});

// Here each place holds a token, so clearing just one of them would let the next read bring back
// 'open' or 'a1'.
test('a sign-in without a pair leaves none behind, wherever it lies', async () => {
  await storage.setItem('accessToken', 'open');
  await tokenStore.clear();
  expect(await tokenStore.read('accessToken')).toBeNull();
  expect(await tokenStore.read('refreshToken')).toBeNull();
});
