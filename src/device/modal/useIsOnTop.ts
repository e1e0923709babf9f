import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the screen around a component is in front. What stands in none can't be covered. */
export function useIsOnTop(): boolean {
  const screen = use(NavigationContext);
  const listen = useCallback(
    (onChange: () => void) => {
      const ends = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => ends.forEach((end) => end?.());
    },
    [screen],
  );
  return useSyncExternalStore(listen, () => screen?.isFocused() ?? true);
}
