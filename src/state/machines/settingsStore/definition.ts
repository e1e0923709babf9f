import type { MachineDefinition } from '@/framework/documents';

export const settingsStore: MachineDefinition = {
  config: {
    id: 'settingsStore',
    initial: 'default',
    context: {
      settings: [{ sc: 1, name: 'norvanta', wl: [], limitProducts: 0, active: true }],
      availableVrumo: false,
    },
    states: { default: {} },
  },
};
