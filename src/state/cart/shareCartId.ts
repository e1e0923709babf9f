import { onMachinesStart, stateMachines } from '@/framework/machines/stateMachines';

import type { createCartStore } from './createCartStore';

/**
 * The address machine has the cart's id too. It is told here of every cart, so whoever opens, adopts or leaves
 * one only has to tell the store. It forgets the id by itself when the customer signs out, and so does the store.
 */
export function shareCartId(store: ReturnType<typeof createCartStore>): void {
  function tell() {
    const { orderFormId } = store.getState();
    const idCart = orderFormId ? `__ofid=${orderFormId}` : null;
    const known = stateMachines.getData('geoManager');
    if (known && known.context.idCart !== idCart) {
      stateMachines.send('geoManager', 'SET-CART-ID', { idCart });
    }
  }
  store.subscribe(({ orderFormId }, before) => {
    if (orderFormId !== before.orderFormId) tell();
  });
  onMachinesStart((machines) => {
    if (store.getState().orderFormId) tell();
    machines.machine('geoManager')?.onTransition((_, { type }) => {
      if (type === 'RESET') store.getState().forgetCustomer();
    });
  });
}
