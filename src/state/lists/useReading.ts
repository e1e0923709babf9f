import { useEffect, useEffectEvent, useState } from 'react';

import type { Reply } from '@/framework/requests/Reply';

/** What is known already is shown meanwhile. */
export type Reading = 'running' | 'done' | 'failed';

/** Reads what belongs to the customer as soon as there is a place to show it. */
export function useReading<Answer>(read: () => Promise<Reply<Answer>>) {
  const [reading, setReading] = useState<Reading>('running');

  const run = () =>
    read().then((reply) => {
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
