import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';

import { storage } from '@/device/storage';
import type { Address } from '@/state/machines/geoManager/definition';

interface AddressStore {
  address: Address | null;
  setAddress(address: Address): void;
  clearAddress(): void;
}

/** The chosen delivery address. What depends on it subscribes here. */
export const useAddressStore = create<AddressStore>()(
  persist(
    (set) => ({
      address: null,
      setAddress: (address) => set({ address }),
      clearAddress: () => set({ address: null }),
    }),
    {
      name: 'address-storage',
      storage: createJSONStorage(() => storage),
      // An address that was set before the stored one had been read is the newer one.
      merge: (stored, current) => ({
        ...current,
        address: current.address ?? (stored as AddressStore | undefined)?.address ?? null,
      }),
    },
  ),
);
