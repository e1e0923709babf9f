import { useSyncExternalStore } from 'react';

import { currentAppState, onAppStateChange } from '.';

/** Whether the app is in front, and not in the background. */
export const useIsInFront = (): boolean =>
  useSyncExternalStore(onAppStateChange, () => currentAppState() !== 'background');
