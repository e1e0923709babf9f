import { useEffect, useEffectEvent } from 'react';

import { onConnectionReturn } from '@/device/reachability';

/** Tries again by itself what has failed, once a connection that was lost is back. */
export function useRetryOnline(retry: () => void): void {
  const tryAgain = useEffectEvent(retry);
  useEffect(() => onConnectionReturn(() => tryAgain()), []);
}
