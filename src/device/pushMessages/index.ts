/* eslint-disable @typescript-eslint/no-require-imports -- Loaded only where it is linked. */
import type { RemoteMessage } from '@react-native-firebase/messaging';

import { settings } from '../settings';
import { storage } from '../storage';
import type { PushMessage } from './types';

export type { PushMessage } from './types';

const vendor = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

const asPushMessage = ({ data, notification }: RemoteMessage): PushMessage => ({
  data: data as PushMessage['data'],
  notification: notification && {
    title: notification.title,
    body: notification.body,
    image: notification.android?.imageUrl,
  },
});

/**
 * Calls back with each message that arrives while the app is in the foreground. Gives back what ends the subscription.
 */
export function onForegroundMessage(listener: (message: PushMessage) => void): () => void {
  if (!settings.NORVANTA_FIREBASE) return () => {};
  const { getMessaging, onMessage } = vendor();
  return onMessage(getMessaging(), (message) => listener(asPushMessage(message)));
}

/** The message whose tap brought the app to the front, once; then nothing. */
export async function initialMessage(): Promise<PushMessage | null> {
  if (!settings.NORVANTA_FIREBASE) return null;
  const { getInitialNotification, getMessaging } = vendor();
  const message = await getInitialNotification(getMessaging());
  if (!message || (await wasOpened(message.messageId).catch(() => false))) return null;
  return asPushMessage(message);
}

const openedKey = 'opened-push-messages';

/**
 * Android gives an app that it has ended and started again the tap that started it first, whatever was tapped since.
 */
async function wasOpened(id: string | undefined): Promise<boolean> {
  if (!id) return false;
  const opened = (await storage.getItem(openedKey))?.split(' ') ?? [];
  if (opened.includes(id)) return true;
  await storage.setItem(openedKey, [id, ...opened].slice(0, 20).join(' '));
  return false;
}
