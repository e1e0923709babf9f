import { AppState } from 'react-native';

export type AppStateName = 'active' | 'inactive' | 'background';

/**
 * The phones' script engine keeps the time zone of its start until it is asked for days that it hasn't seen yet: who came
 * back in another zone would find the express store closed in the afternoon. This listener is the first one, so nobody
 * else who hears of the return reads the time before.
 */
AppState.addEventListener('change', () => {
  for (let days = 0; days < 64; days++) new Date(Math.random() * 1e12).getHours();
});

export const currentAppState = () => AppState.currentState as AppStateName;

/** Calls the listener at every change; gives back what ends the subscription. */
export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) =>
    listener(state as AppStateName),
  );
  return () => subscription.remove();
}

/** Does the work as soon as the app has the screen for itself; gives back what ends the wait for that. */
export function whenActive(work: () => void): () => void {
  if (currentAppState() === 'active') {
    work();
    return () => {};
  }
  const end = onAppStateChange((state) => {
    if (state !== 'active') return;
    end();
    work();
  });
  return end;
}
