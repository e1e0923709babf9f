import { useEffect, useEffectEvent, useRef } from 'react';

import { currentAppState, onAppStateChange } from '@/device/appState';
import { systemName } from '@/device/platform';

/** Tells when an iPhone's app is no longer in front: a modal that stays open meanwhile may not take taps afterwards. */
export function useLeftForeground(onLeave: () => void): void {
  const last = useRef(currentAppState());
  const leave = useEffectEvent(onLeave);
  useEffect(
    () =>
      onAppStateChange((state) => {
        if (last.current === 'active' && state !== 'active' && systemName === 'ios') {
          console.log('La app fue al segundo plano. Cerrando modal...');
          leave();
        }
        last.current = state;
      }),
    [],
  );
}
