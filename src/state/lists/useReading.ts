import { useEffect, useEffectEvent, useState } from 'react';

import { nothing, type Reply } from '@/framework/requests/Reply';

import { useSignedInTry } from '../token/useSignedInTry';

/** What is known already is shown meanwhile. */
export type Reading = 'running' | 'done' | 'failed';

/** Reads what belongs to the customer as soon as there is a place to show it. */
export function useReading<Answer>(read: () => Promise<Reply<Answer>>) {
  const tryAsCustomer = useSignedInTry();
  const [reading, setReading] = useState<Reading>('running');

  const run = () =>
    tryAsCustomer(read, ({ came }) => came === 'refusal').then((outcome) => {
      const reply = outcome ?? nothing;
      setReading(reply.came === 'answer' ? 'done' : 'failed');
      return reply;
    });
  const start = useEffectEvent(run);
  useEffect(() => void start(), []);

  return {
    reading,
    readAgain() {
      setReading('running');
      return run();
    },
  };
}
