import { useMemo } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { normalizeFlagsFiltered } from '@/state/machines/cmsManager/normalizeFlagsFiltered';
import type { FlagsByPosition } from '@/state/machines/cmsManager/types';

/** The content team's flags for products, by the corner where they lie. */
export function useProductFlags(): FlagsByPosition {
  const customFlags = useCmsConfigStore(({ context }) => context?.customFlags);
  return useMemo(() => normalizeFlagsFiltered(customFlags), [customFlags]);
}
