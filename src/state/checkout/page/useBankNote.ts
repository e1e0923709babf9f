import { useEffect, useRef } from 'react';

import { onAppStateChange } from '@/device/appState';
import { useCartStore } from '@/state/cart/useCartStore';

/**
 * Has the cart know that its customer may be paying outside of the store's page: the phone can end the app meanwhile.
 * Gives what to call when the page leads to others. A message can also ask them into their bank's app, so whoever leaves
 * this one may be there, until they are back.
 */
export function useBankNote(orderFormId?: string): () => void {
  const takeBack = useRef<() => void>(undefined);
  const note = (cart: string) => useCartStore.getState().noteBank(cart);

  useEffect(() => {
    if (!orderFormId) return undefined;
    return onAppStateChange((state) => {
      if (state === 'background') takeBack.current ??= note(orderFormId);
      if (state !== 'active') return;
      takeBack.current?.();
      takeBack.current = undefined;
    });
  }, [orderFormId]);

  return () => {
    // From now on it doesn't depend on the return.
    takeBack.current = undefined;
    if (orderFormId) note(orderFormId);
  };
}
