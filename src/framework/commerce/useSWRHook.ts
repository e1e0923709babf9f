import { useData } from '@/providers/core/useData';

import type { DataHandler } from './types';
import { useFetcher } from './useFetcher';

export { CommerceError, FetcherError, ValidationError } from '@/providers/core/errors';
export { queryFetcher as SWRFetcher } from '@/providers/core/queryFetcher';

/** Builds a handler's function around answers that are kept and fetched again. */
export function useSWRHook<Body>(hook: DataHandler<Body>): Body {
  const fetcher = useFetcher();
  return hook.useHook({
    useData: (options) => useData(hook, options?.input ?? [], fetcher, options?.swrOptions),
  });
}
