/*
 * Sends the customer's words to the chat, whether they are typed, picked from the quick options or
 * the silent greeting. All three go through `say`, which adds the place and the user and notes a
 * successful sending in `hasBegun`, so that no greeting follows words that have already gone out.
 * What the customer sends runs inside `run` of `useBusy`, which gives `isSending`; the greeting
 * runs from an effect instead.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { passFocus } from '@/device/keyboardFocus';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import { draftOf } from '@/state/chat/draftOf';
import { parseGeoCoordinates } from '@/state/chat/parseGeoCoordinates';
import type { Conversation, SheetMode } from '@/state/chat/types';
import type { Address } from '@/state/machines/geoManager/definition';
import { useBusy } from '@/store/components/common/useBusy';

export interface TalkProps extends Conversation {
  showActionSheetNUA: SheetMode;
  /** Whether they have talked before. */
  hasHistory: boolean;
  userId: string;
  geoCoordinates: Address['geoCoordinates'];
  country: string;
  postalCode: string;
  isLoggedIn: boolean;
}

export type Talk = ReturnType<typeof useTalk>;

/** What the customer says. It begins with a greeting that nobody sees, unless they have talked before. */
export function useTalk(props: TalkProps) {
  const { showActionSheetNUA: mode, isHistoryLoaded, hasHistory, sendMessage, resetChat } = props;
  const { isConnected, country, postalCode, geoCoordinates, userId } = props;
  const [number, setNumber] = useState(0);
  const [hasQuickOptions, setHasQuickOptions] = useState(true);
  const [isSending, run] = useBusy();
  const draft = draftOf(userId);
  const input = useRef<TextInput>(null);
  // A ref, because `greet` must see a change at once and nothing is drawn from it.
  const hasBegun = useRef(false);

  async function say(value: string, { isLoggedIn = props.isLoggedIn, isEchoed = true } = {}) {
    const place = { country, geoCoordinates: parseGeoCoordinates(geoCoordinates), postalCode };
    const wasSent = await sendMessage({ value, ...place, userId, isLoggedIn }, isEchoed);
    if (wasSent) hasBegun.current = true;
    return wasSent;
  }

  const greet = useEffectEvent(async () => {
    if (!mode || !isHistoryLoaded || hasHistory || hasBegun.current) return;
    if (!country || !postalCode || !geoCoordinates) return;
    // Set before the wait, so that the effect running again meanwhile doesn't greet twice. The
    // outcome then replaces it: after a failed greeting a later run, such as one on a change of
    // `isConnected`, can try again.
    hasBegun.current = true;
    hasBegun.current = await say('Hola', { isEchoed: false });
  });
  useEffect(() => void greet(), [mode, isHistoryLoaded, hasHistory, isConnected]);

  return {
    /** Tells a conversation from those before it. */
    number,
    draft,
    /** The field for it. */
    input,
    hasQuickOptions,
    isSending,
    sendMessageBot: () =>
      run(async () => {
        passFocus(input.current);
        // Kept as it was on sending, to be cut from the draft later: if "hola" is sent and the
        // field says "hola y" by then, "y" remains.
        const text = draft.getState();
        // Blank text isn't sent. If the sending fails, the draft and the quick options stay for
        // another try.
        if (!text.trim() || !(await say(text))) return;
        setHasQuickOptions(false);
        // What was typed meanwhile is still to be sent.
        draft.setState((typed) =>
          typed.startsWith(text) ? typed.slice(text.length).trimStart() : typed,
        );
      }),
    handleQuickOption: (option: string) =>
      run(async () => {
        passFocus(input.current);
        // Reported before the sending, so a choice counts even when its message fails.
        reportChoice(option);
        if (await say(option, { isLoggedIn: true })) setHasQuickOptions(false);
      }),
    reset() {
      hasBegun.current = false;
      draft.setState('');
      setHasQuickOptions(true);
      setNumber(number + 1);
      resetChat();
    },
  };
}

const reportChoice = (option: string) =>
  logMarketingEvent(
    'ps_quick_option_click',
    {
      af_content_type: 'personal_shopper_quick_option',
      option_selected: option,
      screen_name: 'ps_chat',
      action: 'quick_option_click',
      timestamp: new Date().toISOString(),
    },
    { sent: 'Evento enviado:' },
  );
