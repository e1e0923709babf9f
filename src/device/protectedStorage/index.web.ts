import type { KeyValueStorage } from '../storage/types';

/** A browser has no encrypted storage: credentials last as long as the tab. */
export const protectedStorage: KeyValueStorage = {
  getItem: async (key) => sessionStorage.getItem(key),
  setItem: async (key, text) => sessionStorage.setItem(key, text),
  removeItem: async (key) => sessionStorage.removeItem(key),
};
