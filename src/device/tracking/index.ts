import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

import { whenActive } from '../appState';

/** Asks for permission to track the customer for ads. An iPhone shows the question only once. */
export async function requestTracking(): Promise<void> {
  // Right after another of the phone's questions the app isn't active yet, and this one would not be shown.
  await new Promise<void>((resolve) => void whenActive(resolve));
  await requestTrackingPermissionsAsync();
}
