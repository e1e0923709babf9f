import type { MachineDefinition } from '@/framework/documents';

export const cmsManager: MachineDefinition = {
  config: {
    id: 'cmsManager',
    initial: 'default',
    context: {},
    states: { default: {} },
  },
};
