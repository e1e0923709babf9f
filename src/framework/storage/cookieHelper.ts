import type { CookieMap, CookieRecord } from '@/device/cookies';

import type { StorageStatus } from './storageHelper';

/** The cookie jar for hook templates. No operation rejects: a failure comes back as a status. */
export declare const cookieHelper: {
  getCookie(url: string): Promise<CookieMap | StorageStatus>;
  setCookie(url: string, cookie: CookieRecord): Promise<StorageStatus>;
  delete(url: string, name: string): Promise<StorageStatus>;
  deleteAll(): Promise<StorageStatus>;
  editValueCookie(url: string, change: { name: string; value: string }): Promise<StorageStatus>;
};
