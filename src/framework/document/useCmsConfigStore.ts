/*
 * Holds the content configuration in a Zustand store and keeps it in storage under
 * "cms-config-storage". Setting replaces the whole context without merging, and clearing puts it
 * back to null; persistedValue supplies the options that the persist middleware works with.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import type { MachineContexts } from '../machines/types';
import { persistedValue } from '../storage/persistedValue';

type ContentConfiguration = MachineContexts['cmsManager'];

interface CmsConfigStore {
  /** The content configuration: feature switches, flags, texts. Null until one is known. */
  context: ContentConfiguration | null;
  setContext(context: ContentConfiguration): void;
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
