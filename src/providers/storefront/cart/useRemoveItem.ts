/*
 * Removes one line from the customer's checkout and returns the cart that is left. The line can be
 * given to the hook or to the function it returns. The fetcher also serves useUpdateItem, which
 * calls it directly for quantities below 1, so its input has to keep the form `{ itemId }`.
 */
import { ValidationError } from '../../core/errors';
import { mutationFetcher as fetcher } from '../../core/mutationFetcher';
import { useHook } from '../hooks/useHook';
import { useMutationHook } from '../hooks/useMutationHook';
import type { MutationHandler } from '../types';
import { checkoutToCart } from './checkoutToCart';
import { checkoutLineItemRemoveMutation } from './documents';
import { getCheckoutId } from './getCheckoutId';
import type { StorefrontCart, StorefrontLineItem } from './normalizeCart';
import { useCartChange } from './useCartChange';

interface Of {
  /** The line that is meant when the function is told none. */
  item?: StorefrontLineItem;
}
type RemoveItem = (input?: { id?: string }) => Promise<StorefrontCart>;

export const handler: MutationHandler<(of?: Of) => RemoveItem> = {
  fetchOptions: { query: checkoutLineItemRemoveMutation },

  async fetcher({ input: { itemId }, options, fetch }) {
    // The id is that of the cart line, not of its variant; the mutation takes a list, here of one.
    const variables = { checkoutId: await getCheckoutId(), lineItemIds: [itemId] };
    const answer = await fetch({ ...options, variables });
    return checkoutToCart(answer?.checkoutLineItemsRemove);
  },

  useHook: ({ fetch }) =>
    function useRemoving({ item } = {}) {
      const change = useCartChange(fetch);
      // With line 'a' given to the hook, a call with nothing removes 'a' and a call with id 'b'
      // removes 'b'.
      return async ({ id: itemId = item?.id } = {}) => {
        // Rejects before the change starts, so nothing is sent and the cached cart stays as it
        // was.
        if (!itemId)
          throw new ValidationError({ message: 'Invalid input used for this operation' });
        return change({ itemId });
      };
    },
};

export { fetcher };

/** Takes a line out of the cart. */
export default function useRemoveItem(of?: Of) {
  return useMutationHook({ fetcher, ...useHook((provider) => provider.cart.useRemoveItem) })(of);
}
