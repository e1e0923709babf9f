/*
 * Exercises the address store against the device storage: writing, clearing, reading back, and a
 * reading that overlaps a change.
 */
import { storage } from '@/device/storage';

import { useAddressStore } from './useAddressStore';

const old = '{"state":{"address":{"city":"Cali"}},"version":0}';

test('the address is stored, read back at the next start, and forgotten', async () => {
  const { setAddress, clearAddress } = useAddressStore.getState();
  setAddress({ city: 'Bogotá' });
  expect(JSON.parse((await storage.getItem('address-storage'))!)).toEqual({
    state: { address: { city: 'Bogotá' } },
    version: 0,
  });
  clearAddress();
  expect(useAddressStore.getState().address).toBeNull();

  // Written after `clearAddress`, since clearing is stored too and would replace this value.
  await storage.setItem('address-storage', old);
  await useAddressStore.persist.rehydrate();
  expect(useAddressStore.getState().address).toEqual({ city: 'Cali' });
});

test('a stored address that is read late does not take the place of a new one', async () => {
  await storage.setItem('address-storage', old);
  // Left unawaited on purpose, so that the new address is set while the old one is still being
  // read.
  const reading = useAddressStore.persist.rehydrate();
  useAddressStore.getState().setAddress({ city: 'Pasto' });
  await reading;
  expect(useAddressStore.getState().address).toEqual({ city: 'Pasto' });
});
