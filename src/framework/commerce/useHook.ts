import type { ProviderRecord } from './types';
import { useCommerce } from './useCommerce';

/** What the selector picks from the provider record. Runs below a commerce provider only. */
export function useHook<Picked>(selector: (provider: ProviderRecord) => Picked): Picked {
  return selector(useCommerce().providerRef!.current);
}
