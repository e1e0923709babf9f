import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useLinkTo } from '../navigation/useLinkTo';
import { handleRouteRedirect } from './handleRouteRedirect';
import { parseDeepLink } from './parseDeepLink';
import { dequeueEvent, usePendingUrls } from './pendingUrls';

/** Opens what links name that no route takes, while the screen is in front. */
export function useDeepLinks(): void {
  const linkTo = useLinkTo();
  const isFocused = useIsFocused();
  const { urls } = usePendingUrls();
  useEffect(() => {
    if (isFocused) handleRouteRedirect(parseDeepLink(dequeueEvent()), linkTo);
  }, [isFocused, urls, linkTo]);
}
