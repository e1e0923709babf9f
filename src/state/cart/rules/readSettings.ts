import { machine } from '../../machines/machine';
import type { SettingsStoreContext } from '../../store/types';
import { loadSettingsStoreXstate } from './loadSettingsStoreXstate';

/** The stores' settings as they stand now. A machine that has never changed has no snapshot yet. */
export async function readSettings(): Promise<SettingsStoreContext> {
  const { context } = (await loadSettingsStoreXstate()) ?? machine.settingsStore.config;
  return context as unknown as SettingsStoreContext;
}
