import { asyncStorage } from './asyncStorage';
import type { storage as onPhone } from './index';

export type { KeyValueStorage, PlainStorage } from './types';

/** Other tabs write to it too, so that nobody knows what it holds. */
export const storage: typeof onPhone = asyncStorage;
