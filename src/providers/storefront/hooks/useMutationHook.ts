/*
 * Joins a mutation's handler to the nearest storefront: the caller brings the input, the handler
 * its options, the storefront its fetcher.
 */
import { useCallback } from 'react';

import { mutationFetcher } from '../../core/mutationFetcher';
import type { MutationHandler, MutationTools } from '../types';
import { useFetcher } from './useFetcher';

/** Gives a handler's hook the function that runs its fetcher. */
export function useMutationHook<Body>(handler: MutationHandler<Body>): Body {
  // A handler without a fetcher of its own gets the general one.
  const { fetcher = mutationFetcher, fetchOptions: options } = handler;
  const fetch = useFetcher();
  return handler.useHook({
    fetch: useCallback<MutationTools['fetch']>(
      ({ input } = {}) => fetcher({ input, options, fetch }),
      [fetcher, options, fetch],
    ),
  });
}
