import { useState } from 'react';

import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { noChat, type OrderChat, readOrderChat } from './readOrderChat';

interface Options {
  /** The milliseconds between two readings. Without it, it is read once each time that the screen comes into sight. */
  every?: number;
  /** Nothing is read while this is false. */
  isWanted?: boolean;
}

/** Follows who works on an order, and where the customer can write to them. */
export function useOrderChat(orderId: string, { every, isWanted = true }: Options = {}): OrderChat {
  const { hooks } = useExtension();
  const [{ chat, about }, setChat] = useState<{ chat: OrderChat; about?: string }>({
    chat: noChat,
  });
  const known = about === orderId ? chat : noChat;

  usePolling({
    about: isWanted ? orderId : undefined,
    every,
    ask: () => readOrderChat(hooks, orderId, known),
    take: (answer) => setChat({ chat: answer, about: orderId }),
  });
  return known;
}
