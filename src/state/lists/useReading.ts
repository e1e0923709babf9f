import { useEffect, useEffectEvent, useState } from 'react';

import type { Reply } from '@/framework/requests/Reply';

import { useSignedInTry } from '../token/useSignedInTry';

/** What is known already is shown meanwhile. */
export type Reading = 'running' | 'done' | 'failed';

/** Reads what belongs to the customer as soon as there is a place to show it. */
export function useReading(read: () => Promise<Reply<unknown>>) {
  const tryAsCustomer = useSignedInTry();
  const [reading, setReading] = useState<Reading>('running');

  const run = () =>
    tryAsCustomer(read, ({ came }) => came === 'refusal').then((reply) =>
      setReading(reply?.came === 'answer' ? 'done' : 'failed'),
    );
  const start = useEffectEvent(run);
  useEffect(() => void start(), []);

  return {
    reading,
    readAgain() {
      setReading('running');
      void run();
    },
  };
}
