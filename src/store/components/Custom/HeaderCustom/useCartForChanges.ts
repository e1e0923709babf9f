import { useEffect, useEffectEvent } from 'react';

import { ensureCart } from '@/state/address/ensureCart';
import { useCartStore } from '@/state/cart/useCartStore';

/** Opens a cart for changes that wait for one: the platform has none yet, or has lost it. */
export function useCartForChanges() {
  const waiting = useCartStore(({ orderFormId, queuedItems }) =>
    orderFormId ? undefined : queuedItems,
  );
  const open = useEffectEvent(() => void ensureCart());
  useEffect(() => {
    if (waiting?.length) open();
  }, [waiting]);
}
