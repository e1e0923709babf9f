import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useIsInFront } from '@/device/appState/useIsInFront';
import { onConnectionReturn } from '@/device/reachability';

import { ChatConversation, nothingSaid } from './ChatConversation';
import type { ChatInput, ChatMessage, Conversation, SheetMode } from './types';

/**
 * The conversation with the assistant, for as long as there is a component that shows it. Nothing starts without an id
 * of the customer, and what has failed is tried anew whenever the sheet changes.
 */
export function useWebSocket(
  url: string,
  userId: string,
  isLoggedIn: boolean,
  sheetMode: SheetMode,
  onNewMessage?: (message: ChatMessage) => void,
  onHistory?: (isFound: boolean) => void,
): Conversation {
  // A state of React, so that it is drawn together with the states that the listeners set.
  const [state, setState] = useState(nothingSaid);
  const conversation = useRef<ChatConversation>(undefined);
  const tellMessage = useEffectEvent((message: ChatMessage) => onNewMessage?.(message));
  const tellHistory = useEffectEvent((isFound: boolean) => onHistory?.(isFound));
  const isSignedIn = useEffectEvent(() => isLoggedIn);
  const isOpen = useEffectEvent(() => !!sheetMode);

  useEffect(() => {
    if (!userId) return undefined;
    const held = new ChatConversation(url, userId, {
      onChange: setState,
      onNewMessage: (message) => tellMessage(message),
      onHistory: (isFound) => tellHistory(isFound),
      isLoggedIn: () => isSignedIn(),
      isOpen: () => isOpen(),
    });
    conversation.current = held;
    const stopWatching = onConnectionReturn(() => held.wake());
    return () => {
      stopWatching();
      held.end();
      conversation.current = undefined;
      setState(nothingSaid);
    };
  }, [url, userId]);

  useEffect(() => {
    conversation.current?.resume();
  }, [url, userId, sheetMode]);

  const isInFront = useIsInFront();
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    if (isInFront && !wasInFront.current) conversation.current?.wake();
    wasInFront.current = isInFront;
  }, [isInFront]);

  const sendMessage = useCallback(
    async (input: ChatInput, isEchoed?: boolean) =>
      (await conversation.current?.sendMessage(input, isEchoed)) ?? false,
    [],
  );
  const resetChat = useCallback(() => conversation.current?.resetChat(), []);
  return { ...state, sendMessage, resetChat };
}
