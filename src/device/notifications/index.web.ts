import { showAlert } from '../alert';
import type { ActionPress } from './types';

export const checkPermission = async (): Promise<boolean> =>
  'Notification' in window && Notification.permission === 'granted';

/** Nothing would come of it: push messages reach phones alone. */
export const requestNotifications = async (): Promise<boolean> => false;

/** A page can't open the browser's settings, and they would change nothing. */
export const openNotificationSettings = async (): Promise<void> =>
  showAlert('Notificaciones', 'Por ahora solo llegan a la app de tu celular.');

/** A browser ends the page with its tab: nothing of it runs in the background. */
export function onBackgroundAction(_handler: (press: ActionPress) => Promise<void> | void): void {}

export async function cancelNotification(_id: string): Promise<void> {}
