import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { Platform } from 'react-native';

// The app asks only whether there is a connection: nothing has to be fetched to find that out.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Phones say "unknown" until they have looked. A browser says it of a lost connection. */
const isKnown = ({ type }: NetInfoState) => Platform.OS === 'web' || type !== 'unknown';

/** Reports once at the start and at every change. `null`: not known. Gives back what ends it. */
export const onReachabilityChange = (listener: (connected: boolean | null) => void) =>
  NetInfo.addEventListener((state) => isKnown(state) && listener(state.isConnected));

/** Calls back whenever a connection that was lost is back. Gives back what ends it. */
export function onConnectionReturn(listener: () => void): () => void {
  let isLost = false;
  return onReachabilityChange((connected) => {
    if (connected && isLost) listener();
    isLost = !connected;
  });
}

/** The kind of connection: "wifi", "cellular", "none", "unknown" … */
export const connectionType = async (): Promise<string> => (await NetInfo.fetch()).type;
