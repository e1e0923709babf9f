import { storage } from '@/device/storage';

import { statusOf, valueOrStatus, type StorageStatus } from './status';

export type { StorageStatus } from './status';

/** The phone's storage for JSON values under text keys. No operation rejects: a failure comes back as a status. */
export const storageHelper = {
  removeValue(key: string): Promise<StorageStatus> {
    return statusOf(() => storage.removeItem(key));
  },

  /** The value; null when the key holds nothing; a status with `success` false when it can't be read. */
  getData(key: string): Promise<any> {
    return valueOrStatus(async () => {
      const text = await storage.getItem(key);
      return text ? JSON.parse(text) : null;
    });
  },

  storeData(key: string, value: unknown): Promise<StorageStatus> {
    return statusOf(async () => {
      const text: string | undefined = JSON.stringify(value);
      if (text === undefined) throw new TypeError('JSON has no text for this value');
      await storage.setItem(key, text);
    });
  },
};
