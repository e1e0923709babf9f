import { useCommerce } from '../CoreCommerceProvider';
import { useHook } from './useHook';

/** The storefront's way to its service. */
export function useFetcher() {
  const fetcher = useHook((provider) => provider.fetcher);
  const context = useCommerce();
  return fetcher ?? context.fetcherRef!.current;
}
