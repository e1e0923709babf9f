import type { MachineDefinition } from '@/framework/documents';

export const customList: MachineDefinition = {
  config: {
    id: 'customList',
    initial: 'default',
    context: { lists: null },
    states: { default: {} },
  },
};
