import { useState } from 'react';

import type { Reply } from '../requests/Reply';
import { usePolling } from './usePolling';

interface Question<Answer> {
  /** What is asked about. Something else is asked about at once, and nothing is asked without it. */
  about?: string;
  ask: () => Promise<Reply<Answer>>;
}

/**
 * Asks a service until it has said yes or no, as long as somebody looks at the screen. Its last answer stays while it is
 * asked about something else.
 */
export function useAnswer<Answer>({ about, ask }: Question<Answer>) {
  const [heard, setHeard] = useState<{ about?: string; reply?: Reply<Answer>; answer?: Answer }>(
    {},
  );
  const { answer } = heard;
  const came = heard.about === about ? heard.reply?.came : undefined;
  const take = (reply: Reply<Answer>) =>
    setHeard({ about, reply, answer: reply.came === 'answer' ? reply.answer : answer });

  usePolling({
    about: came === undefined || came === 'nothing' ? about : undefined,
    every: 15_000,
    ask,
    take,
  });

  return { answer, came, take };
}
