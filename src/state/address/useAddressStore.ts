import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { persistedValue } from '@/framework/storage/persistedValue';
import type { Address } from '@/state/machines/geoManager/definition';
import { onSignOut } from '@/state/session/onSignOut';

interface AddressStore {
  address: Address | null;
  /** For `rememberDelivery` alone. What a customer chooses goes through `makeDeliveryAddress`. */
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
    persistedValue('address-storage', 'address'),
  ),
);
onSignOut(() => useAddressStore.getState().clearAddress());
