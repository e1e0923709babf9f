import { Linking } from 'react-native';

import { systemName } from '../platform';

export { openUrl } from './openUrl';

let wasAsked = false;

/** The URL that launched the app, if one did. An iPhone tells the same one for as long as the app runs: it counts once. */
export async function launchUrl(): Promise<string | null> {
  const isOld = wasAsked && systemName === 'ios';
  wasAsked = true;
  return isOld ? null : Linking.getInitialURL();
}

/** Calls back with each URL that reaches the running app. Gives back what ends the subscription. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
