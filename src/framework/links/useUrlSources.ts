import { useEffect } from 'react';

import { onDeepLinkEvent } from '@/device/deepLinkEvents';
import { onUrl } from '@/device/links';

import { dequeueEvent, takeLaunchUrl } from './pendingUrls';

type TakeUrl = (url: string | null | undefined) => void;

/** Hands over every URL that reaches the app while the component is mounted, from whatever source. */
export function useUrlSources(
  take: TakeUrl,
  dequeue: () => string | undefined = dequeueEvent,
): void {
  useEffect(() => {
    let mounted = true;
    const queued = dequeue();
    if (queued) take(queued);
    else takeLaunchUrl().then((url) => mounted && take(url));

    const endEvents = onDeepLinkEvent(() => take(dequeue()));
    const endUrls = onUrl(take);
    return () => {
      mounted = false;
      endEvents();
      endUrls();
    };
    // The sources are set up once for each mounted host.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}
