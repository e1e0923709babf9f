import { useEffect } from 'react';

import { onDeepLinkEvent } from '@/device/deepLinkEvents';
import { onUrl } from '@/device/links';

import { dequeueEvent } from './pendingUrls';

/** Hands over every URL that reaches the app while the component is mounted, from whatever source. */
export function useUrlSources(take: (url: string) => void): void {
  useEffect(() => {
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
  }, []);
}
