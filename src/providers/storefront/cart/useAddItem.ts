/*
 * Adds a variant to the customer's checkout, or opens a checkout with it when there is none yet.
 * The hook's function goes through useCartChange, which sends the input and puts the returned cart
 * into the cache. Finding the id and creating a checkout take place in a queue; adding to a
 * checkout that exists takes place outside it.
 */
import { takeTurns } from '@/device/takeTurns';

import { CommerceError } from '../../core/errors';
import { mutationFetcher as fetcher } from '../../core/mutationFetcher';
import { useHook } from '../hooks/useHook';
import { useMutationHook } from '../hooks/useMutationHook';
import type { MutationHandler } from '../types';
import { checkoutCreate } from './checkoutCreate';
import { checkoutToCart } from './checkoutToCart';
import { checkoutLineItemAddMutation } from './documents';
import { getCheckoutId } from './getCheckoutId';
import type { StorefrontCart } from './normalizeCart';
import { useCartChange } from './useCartChange';

type AddItem = (item: { variantId: string; quantity?: number }) => Promise<StorefrontCart>;

/**
 * Shared by the module and not made per hook, so that additions from two components wait for each
 * other too.
 */
const inTurn = takeTurns();

export const handler: MutationHandler<() => AddItem> = {
  fetchOptions: { query: checkoutLineItemAddMutation },

  async fetcher({ input: { variantId, quantity = 1 }, options, fetch }) {
    // Throws for 0, -1 and 1.5 before anything is sent; a quantity left out has already become 1.
    if (!Number.isInteger(quantity) || quantity < 1) {
      throw new CommerceError({
        message: 'The item quantity has to be a valid integer greater than 0',
      });
    }
    const lineItems = [{ variantId, quantity }];

    // One after another: a second product finds the checkout that the first has opened.
    const { checkoutId, created } = await inTurn(async () => {
      // Has to be read within the turn: read earlier, two first additions would both find no id
      // and open two checkouts.
      const checkoutId = await getCheckoutId();
      return { checkoutId, created: checkoutId ? null : await checkoutCreate(fetch, lineItems) };
    });
    // The new checkout already holds the line, so sending it again would double the quantity.
    if (!checkoutId) return checkoutToCart(created);

    const answer = await fetch({ ...options, variables: { checkoutId, lineItems } });
    return checkoutToCart(answer?.checkoutLineItemsAdd);
  },

  useHook: ({ fetch }) =>
    function useAdding() {
      return useCartChange(fetch);
    },
};

export { fetcher };

/** Puts a variant into the cart. */
export default function useAddItem() {
  return useMutationHook({ fetcher, ...useHook((provider) => provider.cart.useAddItem) })();
}
