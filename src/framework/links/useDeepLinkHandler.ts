import { useEffect } from 'react';

import { onAppStateChange } from '@/device/appState';
import { initialMessage, type PushMessage } from '@/device/pushMessages';

import { useLinkTo } from '../navigation/useLinkTo';
import { handleRouteRedirect } from './handleRouteRedirect';
import { parseDeepLink, type DeepLinkParams } from './parseDeepLink';
import { useUrlSources } from './useUrlSources';

interface DeepLinkState {
  deepLinkParams: DeepLinkParams;
  setDeepLink(params: DeepLinkParams): void;
  shouldRedirect: boolean;
  shouldRedirectAlt: boolean;
  setShouldRedirect(value: boolean): void;
  setShouldRedirectAlt(value: boolean): void;
  dequeueEvent(): string | undefined;
  getRouteFirebaseDeepLink(message: PushMessage | null): Promise<void>;
}

/** Opens what links and tapped push messages name, for as long as its host is mounted. */
export function useDeepLinkHandler(state: DeepLinkState): void {
  const { shouldRedirect, shouldRedirectAlt } = state;
  const linkTo = useLinkTo();

  useEffect(() => {
    if (!shouldRedirect && !shouldRedirectAlt) return;
    handleRouteRedirect(state.deepLinkParams, linkTo);
    state.setShouldRedirect(false);
    state.setShouldRedirectAlt(false);
    // One change of the flags is one request to redirect, with the parameters of that moment.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [shouldRedirect, shouldRedirectAlt]);

  useEffect(() => {
    const routeTappedMessage = () =>
      initialMessage()
        .then(state.getRouteFirebaseDeepLink)
        .catch((error) => console.warn('A tapped message could not be read', error));
    routeTappedMessage();
    return onAppStateChange((appState) => {
      if (appState === 'active') routeTappedMessage();
    });
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  useUrlSources((url) => {
    const params = parseDeepLink(url);
    state.setDeepLink(params);
    // Not through the flags: the host may lie in a frozen tab, whose state waits until it is seen again.
    handleRouteRedirect(params, linkTo);
  }, state.dequeueEvent);
}
