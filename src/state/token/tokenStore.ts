import { protectedStorage } from '@/device/protectedStorage';
import { storage } from '@/device/storage';
import { removeTokens, watchForSignOut } from '@/framework/storage/sessionCookies';

export interface TokenPair {
  /** Is exchanged for the cookie of a sign-in. */
  accessToken: string;
  /** Gets the next pair. */
  refreshToken: string;
}

/** The tokens of the signed-in customer. A sign-out removes them, and so does a sign-in without a pair. */
export const tokenStore = {
  async read(name: keyof TokenPair): Promise<string | null> {
    const hasSignedOut = watchForSignOut();
    const [kept, left] = await Promise.all([protectedStorage.getItem(name), storage.getItem(name)]);
    if (hasSignedOut()) return null;
    if (left === null) return kept;
    // Earlier versions of the app kept it where anybody who holds the phone can read it.
    if (!kept) await protectedStorage.setItem(name, left);
    await storage.removeItem(name);
    return kept || left;
  },

  /** Both writes begin at once, so that a sign-out after this call removes both. */
  async write({ accessToken, refreshToken }: TokenPair): Promise<void> {
    // The refresh token first: if the app ends in between, the old one may have been used up.
    await Promise.all([
      protectedStorage.setItem('refreshToken', refreshToken),
      protectedStorage.setItem('accessToken', accessToken),
    ]);
  },

  /**
   * Removes the pair. A sign-in that brings none has to do so before `setCookie`: the old pair would renew somebody
   * else's cookie.
   */
  clear: removeTokens,
};
