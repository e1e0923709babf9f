import type { MachineDefinition } from '@/framework/documents';

export const authentication: MachineDefinition = {
  config: {
    id: 'authentication',
    initial: 'unauthorized',
    context: { newLink: null, user: null, errorMessage: null },
    states: { unauthorized: {} },
  },
};
