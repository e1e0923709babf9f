import AsyncStorage from '@react-native-async-storage/async-storage';

import type { PlainStorage } from './types';

export type { KeyValueStorage, PlainStorage } from './types';

/** Plain storage: anybody who holds the unlocked device can read it. No secrets here. */
export const storage: PlainStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
  setItems: (texts) => AsyncStorage.multiSet(Object.entries(texts)),
};
