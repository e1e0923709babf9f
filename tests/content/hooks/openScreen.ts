import { navigation } from '@/framework/navigation/linkTo';

/** Has a screen in front, where no navigator runs. What this gives has the customer go to another one. */
export function openScreen(): () => void {
  const listeners = new Set<() => void>();
  let key = 'first';
  navigation.current = {
    isReady: () => true,
    getRootState: () => undefined,
    getCurrentRoute: () => ({ key, name: key }),
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as typeof navigation.current;
  return () => {
    key = 'next';
    listeners.forEach((hear) => hear());
  };
}
