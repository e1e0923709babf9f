import AsyncStorage from '@react-native-async-storage/async-storage';

import type { PlainStorage } from './types';

export const asyncStorage: PlainStorage = {
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
  setItems: (texts) => AsyncStorage.multiSet(Object.entries(texts)),
};
