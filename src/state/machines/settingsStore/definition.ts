/*
 * Defines the machine that holds the stores' settings and starts with the main store alone,
 * active. `mainStore` makes a new object at each call, because the actions change entries in place
 * and call it for contexts without settings.
 */
import type { MachineDefinition } from '@/framework/documents';
import type { SettingsStoreContext, StoreSetting } from '@/state/store/types';

export const mainStore = (): StoreSetting => ({
  sc: 1,
  name: 'norvanta',
  wl: [],
  limitProducts: 0,
  active: true,
});

export const settingsStore: MachineDefinition = {
  config: {
    id: 'settingsStore',
    initial: 'default',
    context: {
      settings: [mainStore()],
      availableVrumo: false,
    } satisfies SettingsStoreContext,
    states: {
      default: {
        on: {
          ADD_SETTINGS: { actions: ['add-settings'] },
          AVAILABLE_VRUMO: { actions: ['available-vrumo'] },
          SWITCH_STORE: { actions: ['switch-store'] },
        },
      },
    },
  },
};
