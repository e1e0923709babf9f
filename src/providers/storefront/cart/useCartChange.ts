import { useCallback } from 'react';

import type { MutationTools } from '../types';
import type { StorefrontCart } from './normalizeCart';
import useCart from './useCart';

/** Runs a change of the cart, and shows everybody the cart that came of it. */
export function useCartChange<Input>(fetch: MutationTools['fetch']) {
  const { mutate } = useCart();
  return useCallback(
    async (input: Input): Promise<StorefrontCart> => {
      const cart = await fetch({ input });
      await mutate(cart, false);
      return cart;
    },
    [fetch, mutate],
  );
}
