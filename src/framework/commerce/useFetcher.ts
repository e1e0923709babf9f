import { useHook } from './useHook';

export function useFetcher() {
  return useHook((provider) => provider.fetcher);
}
