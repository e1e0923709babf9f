import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { persistedValue } from '@/framework/storage/persistedValue';

import type { Address } from '../machines/geoManager/definition';
import { onSignOut } from '../session/onSignOut';

export interface BackupAddress extends Address {
  /** Longitude, comma, latitude. */
  geoCoordinates?: string;
  isDisposable?: boolean;
}

interface BackupStore {
  backupAddress: BackupAddress | null;
  setBackupAddress(address: BackupAddress): void;
  clearBackupAddress(): void;
}

/** The last address that a cart was sent to, which the next cart gets too: a paid cart can't be read any more. */
export const useOrderAddressBackupStore = create<BackupStore>()(
  persist(
    (set) => ({
      backupAddress: null,
      setBackupAddress: (backupAddress) => set({ backupAddress }),
      clearBackupAddress: () => set({ backupAddress: null }),
    }),
    persistedValue('order-address-backup-storage', 'backupAddress'),
  ),
);
onSignOut(() => useOrderAddressBackupStore.getState().clearBackupAddress());
