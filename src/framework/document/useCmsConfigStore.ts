import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';

import { storage } from '@/device/storage';

import type { JsonRecord } from '../documents';

interface CmsConfigStore {
  /** The content configuration: feature switches, flags, texts. Null until one is known. */
  context: Record<string, any> | null;
  setContext(context: JsonRecord): void;
  clearContext(): void;
}

export const useCmsConfigStore = create<CmsConfigStore>()(
  persist(
    (set) => ({
      context: null,
      setContext: (context) => set({ context }),
      clearContext: () => set({ context: null }),
    }),
    {
      name: 'cms-config-storage',
      storage: createJSONStorage(() => storage),
      // A context that was set before the stored one had been read is the newer one.
      merge: (stored, current) => ({
        ...current,
        context: current.context ?? (stored as CmsConfigStore | undefined)?.context ?? null,
      }),
    },
  ),
);
