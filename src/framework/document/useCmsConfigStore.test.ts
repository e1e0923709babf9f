/*
 * Checks the persisted store against the device storage itself: one helper builds the JSON text
 * that lies under "cms-config-storage", another reads it back. Calling rehydrate by hand plays the
 * part of an app start.
 */
import { storage } from '@/device/storage';

import { useCmsConfigStore } from './useCmsConfigStore';

const barcode = (showBarcode: boolean) => ({ configBarcode: { showBarcode } });
const inStorage = (context: object) => JSON.stringify({ state: { context }, version: 0 });
const stored = async () => JSON.parse((await storage.getItem('cms-config-storage'))!);

test('the context is stored with its version, and read back at the next start', async () => {
  const { setContext, clearContext } = useCmsConfigStore.getState();
  setContext(barcode(true));
  expect(await stored()).toEqual({ state: { context: barcode(true) }, version: 0 });
  clearContext();
  // The context must be null here, so that the value found after rehydrating can only have come
  // from storage.
  expect(useCmsConfigStore.getState().context).toBeNull();

  await storage.setItem('cms-config-storage', inStorage(barcode(false)));
  await useCmsConfigStore.persist.rehydrate();
  expect(useCmsConfigStore.getState().context).toEqual(barcode(false));
});

test('a stored context that is read late does not take the place of a new one', async () => {
  await storage.setItem('cms-config-storage', inStorage(barcode(false)));
  // Not awaited yet: setContext has to run while the read is still under way, and the newer value,
  // true, must outlast the stored false.
  const reading = useCmsConfigStore.persist.rehydrate();
  useCmsConfigStore.getState().setContext(barcode(true));
  await reading;
  expect(useCmsConfigStore.getState().context).toEqual(barcode(true));
});
