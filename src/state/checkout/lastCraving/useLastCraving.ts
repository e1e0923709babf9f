import { create } from 'zustand';

import type { NormalizedProduct } from '@/state/catalog/types';
import { isExpressActive } from '@/state/store/activeSalesChannel';

import type { LastCravingSettings } from '../types';

interface LastCraving {
  products: NormalizedProduct[];
  /** The products are still being looked for. */
  isLoading: boolean;
}

/** The last offer before the customer pays, as far as the cart's summary has had it prepared. */
export const useLastCraving = create<LastCraving>(() => ({ products: [], isLoading: false }));

/** Whether there is a last offer: the main store alone has one. */
export const isCravingOffered = (settings?: LastCravingSettings): boolean =>
  !!settings?.status && settings.showCheckoutLastCravingShowCase && !isExpressActive();

/**
 * Whether the sheet of the offer is to open before the checkout: with nothing to show it would only stand in the
 * customer's way.
 */
export function hasLastCraving(settings?: LastCravingSettings): boolean {
  const { products, isLoading } = useLastCraving.getState();
  return isCravingOffered(settings) && (isLoading || products.length > 0);
}
