import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import { currentAppState, onAppStateChange } from '@/device/appState';
import { onConnectionReturn } from '@/device/reachability';

import { onLateReturn } from './onLateReturn';
import { poll } from './usePolling';

/** A phone that has just woken up may still be without a connection. */
const pause = 20_000;

/**
 * Has something that outlives days in memory read again once the customer comes back after a long time: at once where
 * they see it, else when they next do. `read` gives what shows the answer, or nothing where none came: then what stands
 * there stays, and it is read again. An answer that comes when the screen has been left isn't shown.
 */
export function useRenewal(
  read: () => Promise<(() => void) | undefined>,
  isNear = true,
): { isOutdated: boolean } {
  const [isOutdated, setOutdated] = useState(false);
  useEffect(() => onLateReturn(() => setOutdated(true)), []);

  const isAwaited = useIsSeenWhile(isOutdated && isNear);
  const readNow = useEffectEvent(read);
  useEffect(() => {
    if (!isAwaited) return undefined;
    let isOver = false;
    const renew = async () => {
      const show = await readNow();
      if (!show || isOver) return;
      isOver = true;
      show();
      setOutdated(false);
    };
    // What is refused for good isn't asked for all day.
    const begin = () => poll({ every: pause, growth: 2, ask: renew });
    let stop = begin();
    // The pauses have grown long by the time that a car leaves the garage. What is still on its way counts too.
    const stopWatching = onConnectionReturn(() => {
      stop();
      stop = begin();
    });
    return () => {
      isOver = true;
      stopWatching();
      stop();
    };
  }, [isAwaited]);
  return { isOutdated };
}

/** Whether somebody sees the screen, as long as that matters: lists needn't be drawn again each time that one leaves. */
function useIsSeenWhile(isWanted: boolean): boolean {
  const screen = use(NavigationContext);
  const watch = useCallback(
    (tell: () => void) => {
      if (!isWanted) return () => {};
      const ends = [
        onAppStateChange(tell),
        screen?.addListener('focus', tell),
        screen?.addListener('blur', tell),
      ];
      return () => ends.forEach((end) => end?.());
    },
    [isWanted, screen],
  );
  return useSyncExternalStore(
    watch,
    () => isWanted && currentAppState() !== 'background' && screen?.isFocused() !== false,
  );
}
