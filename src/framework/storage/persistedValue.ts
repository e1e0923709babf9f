import { createJSONStorage, type PersistOptions } from 'zustand/middleware';

import { storage } from '@/device/storage';

/**
 * The options with which a store keeps its one value over restarts. What was set before the stored value had been read
 * is the newer one.
 */
export const persistedValue = <State extends object>(
  name: string,
  field: keyof State,
): PersistOptions<State> => ({
  name,
  storage: createJSONStorage(() => storage),
  merge: (stored, current) => ({
    ...current,
    [field]: current[field] ?? (stored as State | undefined)?.[field] ?? null,
  }),
});
