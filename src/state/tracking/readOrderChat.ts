import type { CompiledHooks } from '@/framework/documents';

import { readPage, readPerson } from './courier';

export interface OrderChat {
  /** The courier's page for the chat; empty when there is none, missing until the courier has answered. */
  chatUrl?: string;
  /** The names of picker and driver, once somebody is assigned. */
  picker?: string;
  driver?: string;
}

export const noChat: OrderChat = { chatUrl: '' };

/** Who works on an order, and where the customer can write to them. What can't be read stays as it was. */
export async function readOrderChat(
  hooks: CompiledHooks,
  orderId: string,
  known: OrderChat = {},
): Promise<OrderChat> {
  const [page, picker, driver] = await Promise.all([
    // The address of a chat doesn't change, so it is read only once.
    known.chatUrl ? undefined : readPage(hooks, 'useGetChatDelivery', orderId),
    // The picker's name is no longer shown once the order has a driver.
    known.driver ? undefined : readPerson(hooks, 'useGetCurrentPicker', orderId),
    readPerson(hooks, 'useGetCurrentMotorized', orderId),
  ]);
  return {
    chatUrl: page?.came === 'answer' ? page.answer : page?.came === 'refusal' ? '' : known.chatUrl,
    picker: picker?.came === 'answer' ? picker.answer : known.picker,
    driver: driver.came === 'answer' ? driver.answer : known.driver,
  };
}
