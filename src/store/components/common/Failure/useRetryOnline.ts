import { useEffect, useEffectEvent } from 'react';

import { onConnectionReturn } from '@/device/reachability';
import { onLateReturn } from '@/framework/navigation/onLateReturn';

/**
 * Tries again by itself what has failed: once a connection that was lost is back, and when the customer comes back to
 * the app after a long time, as nobody tells that a weak signal has become a good one.
 */
export function useRetryOnline(retry: () => void, hasFailed = true): void {
  const tryAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!hasFailed) return undefined;
    const ends = [onConnectionReturn, onLateReturn].map((onReturn) => onReturn(() => tryAgain()));
    return () => ends.forEach((end) => end());
  }, [hasFailed]);
}
