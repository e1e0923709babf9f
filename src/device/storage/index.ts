import AsyncStorage from '@react-native-async-storage/async-storage';

import type { KeyValueStorage } from './types';

export type { KeyValueStorage } from './types';

/** Plain storage: anybody who holds the unlocked device can read it. No secrets here. */
export const storage: KeyValueStorage = AsyncStorage;
