import { useSyncExternalStore } from 'react';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { isEqual } from '@/framework/utilities/isEqual';
import { normalizeFlagsFiltered } from '@/state/machines/cmsManager/normalizeFlagsFiltered';
import type { FlagsByPosition } from '@/state/machines/cmsManager/types';

/** The content team's flags for products, by the corner where they lie. Each comes and goes at its time. */
export const useProductFlags = (): FlagsByPosition => useSyncExternalStore(watch, flagsNow);

let flags = normalizeFlagsFiltered();

/** The same record for as long as nothing changes, so that no card is drawn in vain. */
function flagsNow(): FlagsByPosition {
  const now = normalizeFlagsFiltered(useCmsConfigStore.getState().context?.customFlags);
  if (!isEqual(now, flags)) flags = now;
  return flags;
}

function watch(look: () => void): () => void {
  const timer = setInterval(look, 60_000);
  const forget = useCmsConfigStore.subscribe(look);
  return () => {
    clearInterval(timer);
    forget();
  };
}
