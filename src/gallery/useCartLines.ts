import { useEffect } from 'react';

import type { CartItem } from '@/state/cart/types';
import { useCartStore } from '@/state/cart/useCartStore';

const nowhere = { getItem: () => null, setItem() {}, removeItem() {} };

/** Has the cart hold these lines while the caller is shown. The developer's own cart stays as it is stored. */
export const useCartLines = (items: CartItem[]): void =>
  useEffect(() => {
    const { persist, setState } = useCartStore;
    const { storage } = persist.getOptions();
    persist.setOptions({ storage: nowhere });
    const show = () => setState({ items });
    show();
    // The stored cart may still be on its way.
    const forget = persist.onFinishHydration(show);
    return () => {
      forget();
      persist.setOptions({ storage });
      persist.rehydrate();
    };
  }, [items]);
