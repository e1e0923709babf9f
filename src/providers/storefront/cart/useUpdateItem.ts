/*
 * Sets the quantity of a cart line, merging calls that follow each other quickly into one request.
 * The hook's function completes the last input from the line it was given, checks it and passes it
 * through useCartChange to the fetcher. The fetcher sends an update, or hands over to the remove
 * handler when the quantity is below 1. Merged callers all get the outcome of that one change.
 */
import { useMemo } from 'react';

import { ValidationError } from '../../core/errors';
import { mutationFetcher as fetcher } from '../../core/mutationFetcher';
import { useHook } from '../hooks/useHook';
import { useMutationHook } from '../hooks/useMutationHook';
import type { MutationHandler } from '../types';
import { checkoutToCart } from './checkoutToCart';
import { debounce } from './debounce';
import { checkoutLineItemUpdateMutation } from './documents';
import { getCheckoutId } from './getCheckoutId';
import type { StorefrontCart, StorefrontLineItem } from './normalizeCart';
import { useCartChange } from './useCartChange';
import { handler as removal } from './useRemoveItem';

interface Of {
  /** The line that is meant when the function is told none. */
  item?: StorefrontLineItem;
  /** Milliseconds in which another quantity takes the place of the last. */
  wait?: number;
}
interface Change {
  id?: string;
  productId?: string;
  quantity?: number;
}
type UpdateItem = (change: Change) => Promise<StorefrontCart>;

export const handler: MutationHandler<(of?: Of) => UpdateItem> = {
  fetchOptions: { query: checkoutLineItemUpdateMutation },

  async fetcher({ input: { itemId, item }, options, fetch }) {
    // The line is named by itemId; of the item only the quantity is used.
    const { quantity } = item;
    // Has to come before the comparison below: NaN is not less than 1 and would otherwise go on to
    // the update.
    if (quantity !== undefined && !Number.isInteger(quantity)) {
      throw new ValidationError({ message: 'The item quantity has to be a valid integer' });
    }
    // Zero and negative numbers take the line out. The removal's own fetchOptions go along,
    // because the options at hand carry the update document.
    if (quantity < 1) {
      return removal.fetcher!({ input: { itemId }, options: removal.fetchOptions, fetch });
    }
    const lineItems = [{ id: itemId, quantity }];
    const variables = { checkoutId: await getCheckoutId(), lineItems };
    const answer = await fetch({ ...options, variables });
    return checkoutToCart(answer?.checkoutLineItemsUpdate);
  },

  useHook: ({ fetch }) =>
    function useUpdating({ item, wait = 500 } = {}) {
      const change = useCartChange(fetch);
      const { id, productId, variantId } = item ?? {};
      // The memo keeps one timer across renders; a new debounce at each render could not cancel
      // the call still pending in the old one. The ids are dependencies instead of the item, so a
      // fresh object for the same line changes nothing. With a wait of 500, a quantity of 2 at 0
      // ms and 3 at 300 ms send only the 3, at 800 ms.
      return useMemo(
        () =>
          debounce(async (input: Change) => {
            const itemId = input.id ?? id;
            const wanted = {
              productId: input.productId ?? productId,
              variantId: input.productId ?? variantId,
              quantity: input.quantity,
            };
            // Checked after the wait, so a bad last input rejects for all callers merged with it.
            if (!itemId || !wanted.productId || !wanted.variantId) {
              throw new ValidationError({ message: 'Invalid input used for this operation' });
            }
            return change({ itemId, item: wanted });
          }, wait),
        [change, id, productId, variantId, wait],
      );
    },
};

export { fetcher };

/** Changes how much of a line is in the cart. */
export default function useUpdateItem(of?: Of) {
  return useMutationHook({ fetcher, ...useHook((provider) => provider.cart.useUpdateItem) })(of);
}
