import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { PushMessage } from '@/device/pushMessages';

import { useTappedMessage, watchTappedMessages } from './tappedMessage';
import { useDeepLinks } from './useDeepLinks';

interface DeepLinkHost {
  getRouteFirebaseDeepLink(message: PushMessage): Promise<void>;
}

/** Opens what links and tapped push messages name, while the screen is in front. */
export function useDeepLinkHandler({ getRouteFirebaseDeepLink }: DeepLinkHost): void {
  const open = useEffectEvent(getRouteFirebaseDeepLink);
  const isFocused = useIsFocused();
  const { message } = useTappedMessage();

  useDeepLinks();

  useEffect(() => {
    if (!isFocused) return;
    watchTappedMessages();
    if (!message) return;
    useTappedMessage.setState({ message: undefined });
    open(message);
  }, [isFocused, message]);
}
