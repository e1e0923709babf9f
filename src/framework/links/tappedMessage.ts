import { create } from 'zustand';

import { onAppStateChange } from '@/device/appState';
import { initialMessage, type PushMessage } from '@/device/pushMessages';

/** The push message that the customer has tapped, until the screen in front opens what it announces. */
export const useTappedMessage = create<{ message?: PushMessage }>(() => ({}));

const ask = () =>
  initialMessage()
    .then((message) => message && useTappedMessage.setState({ message }))
    .catch((error) => console.warn('A tapped message could not be read', error));

let isWatching = false;

/** Asks the system now and after each return of the app. It may not know of the message before a screen stands there. */
export function watchTappedMessages(): void {
  if (isWatching) return;
  isWatching = true;
  ask();
  onAppStateChange((state) => {
    if (state === 'active') ask();
  });
}
