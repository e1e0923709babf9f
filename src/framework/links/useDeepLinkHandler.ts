import { useEffect, useEffectEvent } from 'react';

import { onAppStateChange } from '@/device/appState';
import { initialMessage, type PushMessage } from '@/device/pushMessages';

import { useLinkTo } from '../navigation/useLinkTo';
import { useHasBeenSeen } from '../screens/FirstSight';
import { handleRouteRedirect } from './handleRouteRedirect';
import { parseDeepLink } from './parseDeepLink';
import { useUrlSources } from './useUrlSources';

interface DeepLinkHost {
  getRouteFirebaseDeepLink(message: PushMessage | null): Promise<void>;
}

/**
 * Opens what links and tapped push messages name, from when its host is first seen for as long as it is mounted. It
 * keeps no state: the host may lie in a frozen tab, whose state waits until it is seen again.
 */
export function useDeepLinkHandler({ getRouteFirebaseDeepLink }: DeepLinkHost): void {
  const linkTo = useLinkTo();
  const open = useEffectEvent(getRouteFirebaseDeepLink);

  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    if (!hasBeenSeen) return undefined;
    const routeTappedMessage = () =>
      initialMessage()
        .then((message) => open(message))
        .catch((error) => console.warn('A tapped message could not be read', error));
    routeTappedMessage();
    return onAppStateChange((appState) => {
      if (appState === 'active') routeTappedMessage();
    });
  }, [hasBeenSeen]);

  useUrlSources((url) => handleRouteRedirect(parseDeepLink(url), linkTo));
}
