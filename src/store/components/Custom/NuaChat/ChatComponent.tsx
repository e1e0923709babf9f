/*
 * Keeps the chat's state above its sheet: whose conversation it is, in which mode the sheet is
 * open, and whether something unread waits. A press on the avatar sets `mode`, which the socket
 * hook and the sheet both receive and which the sheet can set back. The sheet is mounted only once
 * the customer's id is known. A press before that leaves `mode` at 'nua' with nothing to show yet,
 * and a timer bounds that wait.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { settings } from '@/device/settings';
import { useCommons } from '@/framework/commerce/useCommons';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useRenewal } from '@/framework/navigation/useRenewal';
import { patience } from '@/framework/requests/ask';
import { refuse } from '@/framework/toasts/topToasts';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { forgetSuggestions } from '@/state/chat/chatMemory';
import type { SheetMode } from '@/state/chat/types';
import { useChatUserId } from '@/state/chat/useChatUserId';
import { useWebSocket } from '@/state/chat/useWebSocket';
import { pictureLink } from '@/state/machines/cmsManager/content/pictureLink';
import { useIsExpress } from '@/state/store/useIsExpress';

import { ActionSheetNUA } from './ActionSheetNUA';
import { NuaAvatar } from './NuaAvatar';

export interface NuaChatProps {
  /** The name of the avatar's sheet. */
  style: string;
  showNUAAvatar?: boolean;
  imageSrcAvatar?: string;
}

const socketUrl = `${settings.NORVANTA_CHAT_HOST}/prod/`;
const ownAvatar = pictureLink('nua', settings.NORVANTA_ASSET_HOST);

/** Holds the conversation with the assistant, and opens it from her avatar. */
export function ChatComponent({ props }: { props?: NuaChatProps }) {
  // With `||` an empty link falls back to the own picture too, which `??` would let through.
  const imageAvatar = props?.imageSrcAvatar || ownAvatar;
  const { StateMachine, Navigation } = useCommons();
  const isLoggedIn = useIsSignedIn();
  const isExpress = useIsExpress();
  const address = StateMachine.getData('geoManager')?.context.addAddressForm;
  const { userId, hasFailed, askAgain } = useChatUserId();
  const [mode, setMode] = useState<SheetMode>(null);
  // Starts as true, so the avatar carries its mark until the chat is first opened.
  const [hasNewMessage, setHasNewMessage] = useState(true);
  const [hasHistory, setHasHistory] = useState(false);
  const conversation = useWebSocket(
    socketUrl,
    userId,
    isLoggedIn,
    mode,
    ({ sender }) => {
      // With the sheet open the answer is already in sight, so it isn't marked as new.
      if (sender === 'bot' && !mode) setHasNewMessage(true);
    },
    setHasHistory,
  );

  // Suggestions are forgotten after a long absence. In an open chat each row renews its own.
  useRenewal(async () => (mode ? undefined : forgetSuggestions));

  const screen = useRoute();
  // `values` may replace the type and the screen's name, but not the time, which is set after
  // them.
  const report = (name: string, values: object) =>
    logMarketingEvent(
      name,
      {
        af_content_type: 'personal_shopper_avatar',
        screen_name: screen.name,
        ...values,
        timestamp: new Date().toISOString(),
      },
      { sent: 'Evento enviado:' },
    );
  // Reads the screen's name at the time of the call, so the effect below can run once per mount
  // without depending on it.
  const reportView = useEffectEvent(() => {
    report('af_page_view_nua_chat', { af_content_id: 'ps_avatar' });
  });
  useEffect(() => reportView(), []);

  function openChatAndSendEvents() {
    // Returns before `setMode`: without an address nothing opens and no click is reported.
    if (!address?.addressId) {
      Navigation.linkTo(isLoggedIn ? '/geo/address' : '/walkthrough');
      return;
    }
    // Must go with the opening: were `hasFailed` still true once the mode is set, the effect below
    // would give up after 0 ms.
    if (hasFailed) askAgain();
    setMode('nua');
    setHasNewMessage(false);
    report('ps_avatar_click', { action: 'avatar_click', element_id: 'ps_avatar_button' });
  }

  // On a weak signal it may take long until the customer's id is known.
  const isAwaited = mode === 'nua' && userId === '';
  // Both dependencies are booleans, so other renders don't start the wait again. An id that
  // arrives in time clears the timer, and a failure during the wait replaces it with one of 0 ms.
  useEffect(() => {
    if (!isAwaited) return undefined;
    const giveUp = () => {
      // Without this the sheet would spring open by itself if the id came after the message.
      setMode(null);
      refuse('No pudimos abrir el chat con Nua. Inténtalo otra vez.');
    };
    const timer = setTimeout(giveUp, hasFailed ? 0 : patience);
    return () => clearTimeout(timer);
  }, [isAwaited, hasFailed]);

  return (
    <>
      {props?.showNUAAvatar && !isExpress && (
        <NuaAvatar
          style={props.style}
          picture={imageAvatar}
          screenKey={screen.key}
          hasNewMessage={hasNewMessage}
          isOpening={isAwaited}
          onPress={openChatAndSendEvents}
        />
      )}
      {userId !== '' && (
        <ActionSheetNUA
          {...conversation}
          showActionSheetNUA={mode}
          setShowActionSheetNUA={setMode}
          imageAvatar={imageAvatar}
          hasHistory={hasHistory}
          userId={userId}
          geoCoordinates={address?.geoCoordinates}
          country={address?.country ?? ''}
          postalCode={address?.postalCode ?? ''}
          isLoggedIn={isLoggedIn}
        />
      )}
    </>
  );
}
