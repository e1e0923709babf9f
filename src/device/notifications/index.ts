import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';

import type { ActionPress } from './types';

/** Whether the customer lets the app show notifications. */
export async function checkPermission(): Promise<boolean> {
  const { granted, ios } = await Notifications.getPermissionsAsync();
  // Provisional notices arrive without the customer ever having been asked.
  return ios ? ios.status === Notifications.IosAuthorizationStatus.AUTHORIZED : granted;
}

/**
 * Asks the customer to let the app show notifications, and tells whether it may from now on. The phone shows its
 * question only once.
 */
export async function requestNotifications(): Promise<boolean> {
  const { granted, ios } = await Notifications.requestPermissionsAsync();
  return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
}

/** Opens the app's page in the phone's settings, where the customer can always change their mind. */
export const openNotificationSettings = (): Promise<void> => Linking.openSettings();

/**
 * Calls back for presses on a notification's action while the app is in the background. Must be called once, from the
 * entry file, before anything is drawn.
 */
export function onBackgroundAction(handler: (press: ActionPress) => Promise<void> | void): void {
  Notifications.addNotificationResponseReceivedListener(({ actionIdentifier, notification }) => {
    handler({ actionId: actionIdentifier, notificationId: notification.request.identifier });
  });
}

/** Takes a notification out of the phone's list. */
export const cancelNotification = (id: string): Promise<void> =>
  Notifications.dismissNotificationAsync(id);
