import type { MachineDefinition } from '@/framework/documents';

export const geoManager: MachineDefinition = {
  config: {
    id: 'geoManager',
    initial: 'default',
    context: { idCart: null },
    states: { default: {} },
  },
};
