import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { currentAppState, onAppStateChange } from '../appState';

/** Asks for permission to track the customer for ads. An iPhone shows the question only once. */
export async function requestTracking(): Promise<void> {
  await appIsActive();
  await requestTrackingPermissionsAsync();
}

/**
 * Waits until the app is active: right after another of the phone's questions it isn't yet, and this one would not be
 * shown.
 */
async function appIsActive(): Promise<void> {
  if (currentAppState() === 'active') return;
  await new Promise<void>((resolve) => {
    const end = onAppStateChange((state) => {
      if (state !== 'active') return;
      end();
      resolve();
    });
  });
}
