import { useEffect } from 'react';

import { onDeepLinkEvent } from '@/device/deepLinkEvents';
import { onUrl } from '@/device/links';

import { useHasBeenSeen } from '../screens/FirstSight';
import { dequeueEvent } from './pendingUrls';

/** Hands over every URL that reaches the app from when the screen is first seen, from whatever source. */
export function useUrlSources(take: (url: string) => void): void {
  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    if (!hasBeenSeen) return undefined;
    const takeQueued = () => {
      const url = dequeueEvent();
      if (url) take(url);
    };
    takeQueued();
    const endEvents = onDeepLinkEvent(takeQueued);
    const endUrls = onUrl(take);
    return () => {
      endEvents();
      endUrls();
    };
    // The sources are set up once for each mounted host.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [hasBeenSeen]);
}
