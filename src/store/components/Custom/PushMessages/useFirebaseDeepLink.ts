import type { PushMessage } from '@/device/pushMessages';
import { useCommons } from '@/framework/commerce/useCommons';
import { pushTarget } from '@/framework/push/pushTarget';
import { beginTrace } from '@/framework/telemetry/beginTrace';
import { activeSalesChannel, expressChannel, mainChannel } from '@/state/store/activeSalesChannel';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { useStoreSwitch } from '../StoreSwitch/useStoreSwitch';

/** Opens what a push message names, in the store that it names. The `cover` is to be drawn. */
export function useFirebaseDeepLink() {
  const { Navigation } = useCommons();
  const { enterStore, cover } = useStoreSwitch();
  const isMounted = useIsMounted();

  const getRouteFirebaseDeepLink = async (
    message: PushMessage | null | undefined,
  ): Promise<void> => {
    const data = message?.data;
    if (!data) return;
    const endTrace = beginTrace('PushNotificationTrace', { event: 'getInitialNotification' });
    const open = () => {
      const target = pushTarget(data, activeSalesChannel());
      if (target) Navigation.linkTo(target);
    };
    const store = Number(data.store);
    const namesStore = store === mainChannel || store === expressChannel;
    const hasEntered = namesStore && (await enterStore(store === expressChannel, open));
    // A customer who can't or won't change stores sees it in the store that they are in, unless they have left.
    if (!hasEntered && isMounted.current) open();
    endTrace();
  };

  return { getRouteFirebaseDeepLink, cover };
}
