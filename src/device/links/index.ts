import { Linking } from 'react-native';

export { openUrl } from './openUrl';

/** The URL that launched the app, if one did. */
export const launchUrl = (): Promise<string | null> => Linking.getInitialURL();

/** Calls back with each URL that reaches the running app. Gives back what ends the subscription. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
