import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import type { CartStoreState } from '../CartStoreState';
import { useCartStore } from '../useCartStore';

const isSent = ({ queuedItems }: CartStoreState) => queuedItems.length === 0;

/**
 * Has the platform's cart read whenever the screen comes to the front, and each time that all changes of it are sent.
 * True at first while the cart is being restored or has changes to be sent, so that the screen waits for them a moment.
 */
export function useFreshCart(): boolean {
  const [isSettling, setIsSettling] = useState(
    () => !useCartStore.persist.hasHydrated() || !isSent(useCartStore.getState()),
  );

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const end = () => setIsSettling(false);
    useCartStore
      .getState()
      .restored()
      .then(() => {
        if (isSent(useCartStore.getState())) end();
        else timer = setTimeout(end, 2000);
      });
    return () => clearTimeout(timer);
  }, []);

  useFocusEffect(
    useCallback(() => {
      const read = () => void useCartStore.getState().syncingOrderForm();
      if (isSent(useCartStore.getState())) read();
      return useCartStore.subscribe((cart, before) => {
        if (isSent(cart) && !isSent(before)) read();
      });
    }, []),
  );
  return isSettling;
}
