import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Reply } from './Reply';

/** How far a reading is. What is known already is shown meanwhile. */
export type Reading = 'running' | 'done' | 'failed';

/**
 * Reads something as soon as there is a place to show it, and again for who tries again. `answer` is the last that
 * came; one that a newer reading has overtaken is dropped. What is wanted only at times is read each time.
 */
export function useReading<Answer>(read: () => Promise<Reply<Answer>>, isWanted = true) {
  const [known, setKnown] = useState<{ reading: Reading; answer?: Answer }>({ reading: 'running' });
  const readings = useRef(0);
  const awaitAnswer = () => setKnown(({ answer }) => ({ reading: 'running', answer }));

  const [wasWanted, setWasWanted] = useState(isWanted);
  if (isWanted !== wasWanted) {
    setWasWanted(isWanted);
    // Else the failure of the last time would show until this reading has ended.
    if (isWanted) awaitAnswer();
  }

  const run = async () => {
    const number = ++readings.current;
    const reply = await read();
    if (number === readings.current) {
      setKnown(({ answer }) =>
        reply.came === 'answer'
          ? { reading: 'done', answer: reply.answer }
          : { reading: 'failed', answer },
      );
    }
    return reply;
  };
  const start = useEffectEvent(run);
  useEffect(() => {
    if (isWanted) start();
  }, [isWanted]);

  return {
    ...known,
    /** Reads again unseen, and gives what shows the answer. */
    async renew() {
      const number = readings.current;
      const reply = await read();
      if (reply.came !== 'answer' || number !== readings.current) return undefined;
      return () => setKnown({ reading: 'done', answer: reply.answer });
    },
    readAgain() {
      awaitAnswer();
      return run();
    },
  };
}
