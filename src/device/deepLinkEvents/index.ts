import { DeviceEventEmitter } from 'react-native';

import { systemName } from '../platform';

/** Calls back when the native side of the app says that a link has been queued, as it can on iOS. */
export function onDeepLinkEvent(listener: () => void): () => void {
  if (systemName !== 'ios') return () => {};
  const subscription = DeviceEventEmitter.addListener('deepLink', listener);
  return () => subscription.remove();
}
