import { useEffect, useEffectEvent } from 'react';

import { onReachabilityChange } from '@/device/reachability';

/** Tries again by itself what has failed, once a connection that was lost is back. */
export function useRetryOnline(retry: () => void): void {
  const tryAgain = useEffectEvent(retry);
  useEffect(() => {
    let isLost = false;
    return onReachabilityChange((connected) => {
      if (connected && isLost) tryAgain();
      isLost = !connected;
    });
  }, []);
}
