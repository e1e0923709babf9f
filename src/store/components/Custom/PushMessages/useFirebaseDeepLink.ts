import { newTrace, type PerformanceTrace } from '@/device/performance';
import type { PushMessage } from '@/device/pushMessages';
import { useCommons } from '@/framework/commerce/useCommons';
import { pushTarget } from '@/framework/push/pushTarget';
import { activeSalesChannel, expressChannel, mainChannel } from '@/state/store/activeSalesChannel';

import { useStoreSwitch } from '../StoreSwitch/useStoreSwitch';

async function startPushTrace(): Promise<PerformanceTrace | undefined> {
  try {
    const trace = newTrace('PushNotificationTrace');
    trace.putAttribute('event', 'getInitialNotification');
    await trace.start();
    return trace;
  } catch (error) {
    console.warn('[perf] Failed to start PushNotificationTrace', error);
    return undefined;
  }
}

/** Opens what a push message names, in the store that it names. The `cover` is to be drawn. */
export function useFirebaseDeepLink() {
  const { Navigation } = useCommons();
  const { enterStore, cover } = useStoreSwitch();

  const getRouteFirebaseDeepLink = async (
    message: PushMessage | null | undefined,
  ): Promise<void> => {
    const data = message?.data;
    if (!data) return;
    const trace = await startPushTrace();
    const open = () => {
      const target = pushTarget(data, activeSalesChannel());
      if (target) Navigation.linkTo(target);
    };
    const store = Number(data.store);
    const namesStore = store === mainChannel || store === expressChannel;
    // Who can't go there, or stays for their cart, sees what was announced where they are.
    if (!namesStore || !(await enterStore(store === expressChannel, open))) open();
    trace?.stop().catch((error) => {
      console.warn('[perf] Failed to stop PushNotificationTrace', error);
    });
  };

  return { getRouteFirebaseDeepLink, cover };
}
