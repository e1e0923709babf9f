import { navigation } from '@/framework/navigation/linkTo';

/** Pretends that a screen is in front, for tests without a navigator. The returned function goes to another screen. */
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
