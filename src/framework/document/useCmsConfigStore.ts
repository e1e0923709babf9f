import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import type { JsonRecord } from '../documents';
import { persistedValue } from '../storage/persistedValue';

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
    persistedValue('cms-config-storage', 'context'),
  ),
);
