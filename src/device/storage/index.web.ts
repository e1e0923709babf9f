import { asyncStorage } from './asyncStorage';
import type { storage as onPhone } from './index';

export type { KeyValueStorage, PlainStorage } from './types';

/** Without `withoutRepeats`: other tabs write to it too, so the app can't know what it holds. */
export const storage: typeof onPhone = asyncStorage;
