import { useCallback, useState } from 'react';

import { newTrace, type PerformanceTrace } from '@/device/performance';
import type { PushMessage } from '@/device/pushMessages';
import { useCommons } from '@/framework/commerce/useCommons';
import { pushTarget } from '@/framework/push/pushTarget';
import { useChangeStore } from '@/state/store/useChangeStore';
import { validateSC } from '@/state/store/validateSC';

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

const currentChannel = async () => Number((await validateSC()).channel);

/** Opens what a push message names, in the store that it names. */
export function useFirebaseDeepLink() {
  const [isLoading, setIsLoading] = useState(false);
  const { Navigation, StateMachine } = useCommons();
  const { changeStore } = useChangeStore();

  /** Ends in the message's store, or stays when the express store doesn't serve the customer. */
  const enterStore = async (store: number) => {
    const channel = await currentChannel();
    if (store === 1 && channel === 5) await changeStore(true, false);
    const expressServes = StateMachine.getData('settingsStore')?.context.availableVrumo === true;
    if (store === 5 && channel === 1 && expressServes) await changeStore(false, true);
  };

  const getRouteFirebaseDeepLink = useCallback(
    async (message: PushMessage | null | undefined): Promise<void> => {
      const data = message?.data;
      if (!data) return;
      const trace = await startPushTrace();
      setIsLoading(true);
      try {
        const store = data.store ? Number(data.store) : undefined;
        // A customer without a session, or a switch that fails, still gets to see what was announced.
        const unreadable = (error: unknown) =>
          console.warn('Push message: the store is unknown', error);
        if (store !== undefined) await enterStore(store).catch(unreadable);
        const channel = store ?? (await currentChannel().catch(unreadable)) ?? 1;
        const target = pushTarget(data, channel);
        if (target) Navigation.linkTo(target);
      } finally {
        setIsLoading(false);
        trace?.stop().catch((error) => {
          console.warn('[perf] Failed to stop PushNotificationTrace', error);
        });
      }
    },
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [Navigation, StateMachine],
  );

  return { getRouteFirebaseDeepLink, isLoading };
}
