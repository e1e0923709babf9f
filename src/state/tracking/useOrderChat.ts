import { useState } from 'react';

import { usePolling } from '@/framework/navigation/usePolling';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { readPage, readPerson } from './courier';

interface OrderChat {
  /** The page where the customer writes to them; empty as long as there is none. */
  chatUrl: string;
  /** Their names, once somebody is assigned. */
  picker?: string;
  driver?: string;
}

interface Options {
  /** In milliseconds. */
  every: number;
  /** Whether anybody wants to know. */
  isWanted?: boolean;
}

/** Who works on an order, and where the customer can write to them. What can't be read stays as it was. */
export function useOrderChat(orderId: string, { every, isWanted = true }: Options): OrderChat {
  const { hooks } = useExtension();
  const [chat, setChat] = useState<OrderChat & { orderId?: string }>({ chatUrl: '' });
  const known = chat.orderId === orderId ? chat : { chatUrl: '' };

  usePolling({
    about: isWanted ? orderId : undefined,
    every,
    ask: () =>
      Promise.all([
        // It stays the same.
        known.chatUrl ? undefined : readPage(hooks, 'useGetChatDelivery', orderId),
        readPerson(hooks, 'useGetCurrentPicker', orderId),
        readPerson(hooks, 'useGetCurrentMotorized', orderId),
      ]),
    take: ([page, picker, driver]) =>
      setChat({
        orderId,
        chatUrl: page?.came === 'answer' ? page.answer : known.chatUrl,
        picker: picker.came === 'answer' ? picker.answer : known.picker,
        driver: driver.came === 'answer' ? driver.answer : known.driver,
      }),
  });
  return known;
}
