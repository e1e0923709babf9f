import { useCommerce } from '../CoreCommerceProvider';
import type { StorefrontProvider } from '../types';

/** What the selector picks from the nearest storefront. Runs below one only. */
export function useHook<Picked>(selector: (provider: StorefrontProvider) => Picked): Picked {
  return selector(useCommerce().providerRef!.current);
}
