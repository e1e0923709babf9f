import { useEffect, useEffectEvent } from 'react';

import { useIsSeen } from './useIsSeen';

interface Poll<Answer> {
  /** What is asked about. Something else is asked about at once, and nothing is asked without it. */
  about?: string;
  /** In milliseconds. Without it the question is asked only once each time that the screen comes into sight. */
  every?: number;
  ask: () => Promise<Answer>;
  /** Is given no answer to what was asked before the screen was left, or about something else. */
  take?: (answer: Answer) => void;
}

/**
 * Asks again and again, as long as somebody looks at the screen, and at once when they come back to it. A service that
 * needs longer than until the next time isn't asked twice, so no answer overtakes a newer one.
 */
export function usePolling<Answer>({ about, every, ask, take = ignore }: Poll<Answer>): void {
  const isSeen = useIsSeen();
  const askNow = useEffectEvent(ask);
  const takeAnswer = useEffectEvent(take);

  useEffect(() => {
    if (!isSeen || about === undefined) return undefined;
    return poll({ every, ask: () => askNow(), take: (answer) => takeAnswer(answer) });
  }, [isSeen, about, every]);
}

interface EndlessPoll<Answer> extends Pick<Poll<Answer>, 'every' | 'ask' | 'take'> {
  /** By how much each pause is longer than the one before. */
  growth?: number;
}

/** Asks now, and each time again until the function that it gives is called. From then on no answer is taken. */
export function poll<Answer>({
  every,
  growth = 1,
  ask,
  take = ignore,
}: EndlessPoll<Answer>): () => void {
  let isOver = false;
  let isAsking = false;
  const tick = async () => {
    if (isAsking) return;
    isAsking = true;
    try {
      const answer = await ask();
      if (!isOver) take(answer);
    } finally {
      isAsking = false;
    }
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const askAfter = (pause: number) => {
    timer = setTimeout(() => {
      tick();
      askAfter(pause * growth);
    }, pause);
  };
  tick();
  if (every !== undefined) askAfter(every);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
}

const ignore = () => {};
