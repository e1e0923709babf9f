/*
 * Reads the customer's checkout and keeps it as cached cart data. useCart wraps the handler's
 * fetcher, or the plain one below, so that each read first takes the cart id from a cookie. The
 * handler's fetcher then asks for that checkout and normalizes it; without an id it sends nothing
 * and gives no cart. A completed checkout counts as no cart too, and its cookies go, so that the
 * next addition opens a new one.
 */
import { useCallback, useMemo } from 'react';

import type { FetchCall } from '../../core/types';
import type { CachedData, CacheOptions } from '../../core/useData';
import { SHOPIFY_CHECKOUT_ID_COOKIE, SHOPIFY_CHECKOUT_URL_COOKIE } from '../constants';
import { cookies } from '../cookies';
import { useCommerce } from '../CoreCommerceProvider';
import { useHook } from '../hooks/useHook';
import { useQueryHook } from '../hooks/useQueryHook';
import type { QueryHandler } from '../types';
import { checkoutToCart } from './checkoutToCart';
import { getCheckoutQuery } from './documents';
import { getCheckoutId } from './getCheckoutId';
import type { StorefrontCart } from './normalizeCart';

type ReadCart = (input?: {
  cacheOptions?: CacheOptions;
}) => CachedData<StorefrontCart> & { readonly isEmpty: boolean };

export const handler: QueryHandler<ReadCart> = {
  fetchOptions: { query: getCheckoutQuery },

  async fetcher({ input: { cartId: checkoutId }, options, fetch }) {
    if (!checkoutId) return undefined;
    const answer = await fetch({ ...options, variables: { checkoutId } });
    const checkout = answer?.node;
    // A null node gets in here as well, since it has no completedAt, and checkoutToCart throws for
    // it.
    if (!checkout?.completedAt) return checkoutToCart({ checkout });
    // Another checkout may have been opened while the answer was on its way.
    if ((await getCheckoutId()) === checkoutId) {
      await cookies.remove(SHOPIFY_CHECKOUT_ID_COOKIE);
      await cookies.remove(SHOPIFY_CHECKOUT_URL_COOKIE);
    }
    return undefined;
  },

  useHook: ({ useData }) =>
    function useCachedCart({ cacheOptions } = {}) {
      // The caller's options are spread last, so they can turn revalidation on focus back on.
      const cart = useData<StorefrontCart>({
        cacheOptions: { revalidateOnFocus: false, ...cacheOptions },
      });
      // Without data, as before the first answer, isEmpty is true just as for a cart with no
      // lines.
      return useMemo(() => ({ ...cart, isEmpty: !cart.data?.lineItems.length }), [cart]);
    },
};

/** Reads the cart for a storefront whose handler has no fetcher of its own. */
export const fetcher = async ({ input, options, fetch }: FetchCall) =>
  input?.cartId ? fetch(options) : undefined;

const useCart: ReadCart = (input) => {
  const cartHandler = useHook((provider) => provider.cart.useCart);
  const { cartCookie } = useCommerce();
  const read = cartHandler.fetcher ?? fetcher;
  // The cookie is read when the call runs and not at render, so a checkout opened since the last
  // render is found.
  const wrapper = useCallback(
    async (call: FetchCall) =>
      read({ ...call, input: { ...call.input, cartId: await cookies.get(cartCookie!) } }),
    [read, cartCookie],
  );
  return useQueryHook({ ...cartHandler, fetcher: wrapper })(input);
};

/** The customer's cart at the storefront. */
export default useCart;
