import type { MachineDefinition } from '@/framework/documents';

export const productManager: MachineDefinition = {
  config: {
    id: 'productManager',
    initial: 'selectedProductEmpty',
    context: { products: [] },
    states: { selectedProductEmpty: {} },
  },
};
