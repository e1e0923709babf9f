import { DeviceEventEmitter } from 'react-native';

import { systemName } from '../platform';

/** On iOS the native side of the app can say that a link has been queued. */
export function onDeepLinkEvent(listener: () => void): () => void {
  if (systemName !== 'ios') return () => {};
  const subscription = DeviceEventEmitter.addListener('deepLink', listener);
  return () => subscription.remove();
}
