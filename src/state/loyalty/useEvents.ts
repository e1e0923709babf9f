import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { askHookTwice } from '@/framework/requests/askHook';
import { logFailure } from '@/framework/requests/logFailure';
import { readPart } from '@/framework/requests/Reply';
import { useReading } from '@/framework/requests/useReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';

import { checkSignIn } from '../token/checkSignIn';
import type { LoyaltyEvent } from './LoyaltyEvent';

/** The events of the loyalty programme, in the order in which it tells them, with the customer's tickets. */
export function useEvents() {
  const { hooks } = useExtension();
  const { reading, answer, readAgain } = useReading(async () => {
    await checkSignIn(hooks);
    const reply = await logFailure(
      'Error al obtener datos:',
      askHookTwice<{ result: LoyaltyEvent[] }>(hooks, 'useGetEventsQP'),
    );
    return readPart(reply, ({ result }) => (Array.isArray(result) ? result : undefined));
  });

  // Guests have no tickets: who signs in on another screen comes back to their own.
  const isSignedIn = useIsSignedIn();
  const wasSignedIn = useRef(isSignedIn);
  const readAnew = useEffectEvent(() => {
    if (isSignedIn !== wasSignedIn.current) readAgain();
    wasSignedIn.current = isSignedIn;
  });
  useEffect(() => readAnew(), [isSignedIn]);

  return { reading, events: answer, readAgain };
}
