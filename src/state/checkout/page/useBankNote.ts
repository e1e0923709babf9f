import { useEffect, useRef } from 'react';

import { onAppStateChange } from '@/device/appState';
import { useCartStore } from '@/state/cart/useCartStore';

import { isStorePage } from './webStore';

/**
 * The cart that was last past the delivery, where its page begins. Whoever goes back there, or opens the page anew, may
 * still be asked by their bank to pay.
 */
let payableCart: string | undefined;

/**
 * Has the cart know that its customer may be paying outside of the store's page: the phone can end the app meanwhile.
 * Gives what to tell each address that the page has. A message can also ask them into their bank's app, so whoever leaves
 * this one where they can pay may be there, until they are back.
 */
export function useBankNote(orderFormId?: string): (url: string) => void {
  const takeBack = useRef<() => void>(undefined);
  const note = (cart: string) => useCartStore.getState().noteBank(cart);

  useEffect(() => {
    if (!orderFormId) return undefined;
    return onAppStateChange((state) => {
      const canPay = payableCart === orderFormId;
      if (state === 'background' && canPay) takeBack.current ??= note(orderFormId);
      if (state !== 'active') return;
      takeBack.current?.();
      takeBack.current = undefined;
    });
  }, [orderFormId]);

  return (url) => {
    if (!url.endsWith('#/shipping')) payableCart = orderFormId;
    if (isStorePage(url)) return;
    // From now on it doesn't depend on the return.
    takeBack.current = undefined;
    if (orderFormId) note(orderFormId);
  };
}
