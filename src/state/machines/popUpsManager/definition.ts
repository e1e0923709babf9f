import type { MachineDefinition } from '@/framework/documents';

export const popUpsManager: MachineDefinition = {
  config: {
    id: 'popUpsManager',
    initial: 'default',
    context: {},
    states: { default: {} },
  },
};
