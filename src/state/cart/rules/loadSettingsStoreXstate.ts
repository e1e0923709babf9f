import { readSnapshot } from '@/framework/machines/snapshots';

/** The stores' settings, as last stored; nothing before the first change. */
export const loadSettingsStoreXstate = () => readSnapshot('settingsStore');
