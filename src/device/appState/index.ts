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

/** Does the work as soon as the app isn't in the background. */
export function whenInFront(work: () => void): void {
  if (currentAppState() !== 'background') return work();
  const end = onAppStateChange((state) => {
    if (state === 'background') return;
    end();
    work();
  });
}
