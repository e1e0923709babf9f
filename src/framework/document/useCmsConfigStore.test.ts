import { storage } from '@/device/storage';

import { useCmsConfigStore } from './useCmsConfigStore';

const stored = async () => JSON.parse((await storage.getItem('cms-config-storage'))!);

test('the context is stored with its version, and read back at the next start', async () => {
  const { setContext, clearContext } = useCmsConfigStore.getState();
  setContext({ flags: [1] });
  expect(await stored()).toEqual({ state: { context: { flags: [1] } }, version: 0 });
  clearContext();
  expect(useCmsConfigStore.getState().context).toBeNull();

  await storage.setItem('cms-config-storage', '{"state":{"context":{"flags":[2]}},"version":0}');
  await useCmsConfigStore.persist.rehydrate();
  expect(useCmsConfigStore.getState().context).toEqual({ flags: [2] });
});

test('a stored context that is read late does not take the place of a new one', async () => {
  await storage.setItem(
    'cms-config-storage',
    '{"state":{"context":{"flags":["old"]}},"version":0}',
  );
  const reading = useCmsConfigStore.persist.rehydrate();
  useCmsConfigStore.getState().setContext({ flags: ['new'] });
  await reading;
  expect(useCmsConfigStore.getState().context).toEqual({ flags: ['new'] });
});
