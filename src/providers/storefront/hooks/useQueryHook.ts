import { useData } from '../../core/useData';
import type { QueryHandler } from '../types';
import { useFetcher } from './useFetcher';

/** Gives a handler's hook the answers of its fetcher, which are kept for every reader. */
export function useQueryHook<Body>(handler: QueryHandler<Body>): Body {
  const fetch = useFetcher();
  return handler.useHook({
    useData: ({ input = [], cacheOptions } = {}) => useData(handler, input, fetch, cacheOptions),
  });
}
