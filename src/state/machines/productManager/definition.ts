/*
 * Defines a machine that takes products for its list only after a SELECTED-PRODUCT event: the
 * first state knows no other event, and `active` adds ADD and REMOVE. No event leads back.
 */
import type { MachineDefinition } from '@/framework/documents';

/** A product of the catalogue. */
interface ChosenProduct {
  id: string;
  /** The variant that the customer picked. */
  selectedSku?: unknown;
  /**
   * Other fields pass through untyped, so code that reads one must narrow it first.
   */
  [field: string]: unknown;
}

export interface ProductManagerContext {
  products: ChosenProduct[];
  /** An empty record until there is one. */
  selectedProduct: ChosenProduct | Record<string, never>;
}

export const productManager: MachineDefinition = {
  config: {
    id: 'productManager',
    initial: 'selectedProductEmpty',
    context: { products: [], selectedProduct: {} } satisfies ProductManagerContext,
    states: {
      selectedProductEmpty: {
        on: {
          'SELECTED-PRODUCT': { target: 'active', actions: ['selected-product'] },
        },
      },
      active: {
        on: {
          'SELECTED-PRODUCT': { actions: ['selected-product'] },
          ADD: { actions: ['add-variant'] },
          REMOVE: { actions: ['remove-product'] },
        },
      },
    },
  },
};
