import { create } from 'zustand';

interface CartStoreState {
  orderFormId: string | null;
  /** Reads the whole cart anew from the platform. */
  syncingOrderForm(): Promise<void>;
}

/** The cart. Nothing can be put into it yet, so there is never one to read. */
export const useCartStore = create<CartStoreState>(() => ({
  orderFormId: null,
  async syncingOrderForm() {
    console.log('No hay orderFormId para sincronizar');
  },
}));
