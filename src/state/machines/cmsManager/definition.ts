import type { MachineDefinition } from '@/framework/documents';

import { shippedContent } from './content/shippedContent';

export const cmsManager: MachineDefinition = {
  config: {
    id: 'cmsManager',
    initial: 'default',
    context: { ...shippedContent },
    states: {
      default: {
        on: {
          RESET: { actions: ['reset'] },
          FILTER_DATA: { actions: ['filter-data'] },
        },
      },
    },
  },
};
