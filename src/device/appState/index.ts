import { AppState } from 'react-native';

export type AppStateName = 'active' | 'inactive' | 'background';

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
