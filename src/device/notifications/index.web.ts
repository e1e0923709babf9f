import type { ActionPress } from './types';

export const checkPermission = async (): Promise<boolean> =>
  'Notification' in window && Notification.permission === 'granted';

/** Nothing would come of it: push messages reach phones alone. */
export async function requestNotifications(): Promise<void> {}

/** A browser ends the page with its tab: nothing of it runs in the background. */
export function onBackgroundAction(_handler: (press: ActionPress) => Promise<void> | void): void {}

export async function cancelNotification(_id: string): Promise<void> {}
