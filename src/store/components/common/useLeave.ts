import { useEffect, useEffectEvent } from 'react';

import { onAppStateChange } from '@/device/appState';

/** Calls back when the component goes, and when the customer leaves the app: a phone may end it then. */
export function useLeave(leave: () => void): void {
  const onLeave = useEffectEvent(leave);
  useEffect(() => {
    const end = onAppStateChange((state) => state === 'background' && onLeave());
    return () => {
      end();
      onLeave();
    };
  }, []);
}
