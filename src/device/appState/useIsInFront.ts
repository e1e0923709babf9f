import { useSyncExternalStore } from 'react';

import { currentAppState, onAppStateChange } from '.';

/** False while the app is in the background. */
export const useIsInFront = (): boolean =>
  useSyncExternalStore(onAppStateChange, () => currentAppState() !== 'background');
