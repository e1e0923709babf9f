import { useEffect, useEffectEvent } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { ensureCart } from '@/state/address/ensureCart';
import { useCartStore } from '@/state/cart/useCartStore';

/** Opens a cart for changes that wait for one: the platform has none yet, or has lost it. */
export function useCartForChanges() {
  const { StateMachine } = useCommons();
  const waiting = useCartStore(({ orderFormId, queuedItems }) =>
    orderFormId ? undefined : queuedItems,
  );
  const open = useEffectEvent(() => void ensureCart(StateMachine));
  useEffect(() => {
    if (waiting?.length) open();
  }, [waiting]);
}
