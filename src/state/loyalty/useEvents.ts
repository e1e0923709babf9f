import { askHookTwice } from '@/framework/requests/askHook';
import { logFailure } from '@/framework/requests/logFailure';
import { nothing, readPart } from '@/framework/requests/Reply';
import { useReading } from '@/framework/requests/useReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import type { LoyaltyEvent } from './LoyaltyEvent';

/** The events of the loyalty programme, in the order in which it tells them. */
export function useEvents() {
  const { hooks } = useExtension();
  const { reading, answer, readAgain } = useReading(async () => {
    const reply = await logFailure(
      'Error al obtener datos:',
      askHookTwice<{ result: LoyaltyEvent[] }>(hooks, 'useGetEventsQP'),
    );
    const events = readPart(reply, ({ result }) => result);
    return events.came === 'answer' && !Array.isArray(events.answer) ? nothing : events;
  });
  return { reading, events: answer, readAgain };
}
