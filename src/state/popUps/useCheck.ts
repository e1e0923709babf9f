import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsInFront } from '@/device/appState/useIsInFront';

/**
 * Checks at first, when what it is about changes, and when the app comes back from the background; each time once the
 * screen is the one that is seen.
 */
export function useCheck(about: unknown, check: () => void): void {
  const isFocused = useIsFocused();
  const isInFront = useIsInFront();
  const isDue = useRef(true);
  const checkNow = useEffectEvent(check);

  useEffect(() => {
    isDue.current = true;
  }, [about, isInFront]);
  useEffect(() => {
    if (!isFocused || !isInFront || !isDue.current) return;
    isDue.current = false;
    checkNow();
  }, [about, isInFront, isFocused]);
}
