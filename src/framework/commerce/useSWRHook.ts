import type { DataHandler } from './types';
import { useData } from './useData';
import { useFetcher } from './useFetcher';

/** Builds a handler's function around answers that are kept and fetched again. */
export function useSWRHook<Body>(hook: DataHandler<Body>): Body {
  const fetcher = useFetcher();
  return hook.useHook({
    useData: (options) => useData(hook, options?.input ?? [], fetcher, options?.swrOptions),
  });
}
