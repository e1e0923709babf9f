import { useEffect, useRef } from 'react';

import { since } from '@/device/clock';
import { useCartStore } from '@/state/cart/useCartStore';

/** Milliseconds in which a tap may still have been meant for what stood in that place before. */
const lateness = 500;

/** Takes a line out of the cart by a press on a button that has stood where it is for a moment. */
export function useRemoveLine(uniqueId: string): () => void {
  const standsSince = useRef(0);
  useEffect(() => {
    standsSince.current = Date.now();
    return useCartStore.subscribe(({ items }, before) => {
      if (items.length < before.items.length) standsSince.current = Date.now();
    });
  }, []);
  return () => {
    const hasMoved = since(standsSince.current) < lateness;
    if (!hasMoved) useCartStore.getState().removeItem(uniqueId);
  };
}
