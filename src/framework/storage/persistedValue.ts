import { createJSONStorage, type PersistOptions } from 'zustand/middleware';

import { storage } from '@/device/storage';

import type { JsonRecord } from '../documents';
import { isRecord } from '../utilities/isRecord';

/**
 * The options with which a store keeps its one value, a record, over restarts. What was set before the stored value had
 * been read is the newer one. `read` takes what can be used out of a stored one, whose fields may hold anything.
 */
export const persistedValue = <State extends object, Field extends keyof State = keyof State>(
  name: string,
  field: Field,
  read: (stored: JsonRecord) => State[Field] = (stored) => stored as State[Field],
): PersistOptions<State> => ({
  name,
  storage: createJSONStorage(() => storage),
  merge(stored, current) {
    const value = isRecord(stored) ? stored[field as string] : undefined;
    return { ...current, [field]: current[field] ?? (isRecord(value) ? read(value) : null) };
  },
});
