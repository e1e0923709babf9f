import type { MachineDefinition } from '@/framework/documents';

export const cartManager: MachineDefinition = {
  config: {
    id: 'cartManager',
    initial: 'cartEmpty',
    context: { products: [] },
    states: { cartEmpty: {} },
  },
};
