import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';

/** Asks an iPhone's owner, once in the life of the app, whether ads may know them. */
export const requestTracking = async (): Promise<void> => {
  await requestTrackingPermissionsAsync();
};
