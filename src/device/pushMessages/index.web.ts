import type { PushMessage } from './types';

export type { PushMessage } from './types';

/** Whoever tests the page hands it a message with this event, whose `detail` is the message. */
const eventName = 'norvanta-push';

export function onForegroundMessage(listener: (message: PushMessage) => void): () => void {
  const take = (event: Event) => listener((event as CustomEvent<PushMessage>).detail);
  window.addEventListener(eventName, take);
  return () => window.removeEventListener(eventName, take);
}

export const initialMessage = async (): Promise<PushMessage | null> => null;
