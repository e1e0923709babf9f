import { useEffect, useState } from 'react';

/** Counts seconds down, by the clock: a phone that sleeps doesn't tick. */
export function useCountdown(
  seconds: number,
): [secondsLeft: number, restart: (from?: number) => void] {
  const [secondsLeft, setSecondsLeft] = useState(seconds);
  const [round, setRound] = useState({ seconds });
  useEffect(() => {
    if (round.seconds <= 0) return undefined;
    const start = Date.now();
    const timer = setInterval(() => {
      const left = round.seconds - Math.round((Date.now() - start) / 1000);
      setSecondsLeft(Math.max(left, 0));
      if (left <= 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [round]);

  function restart(from = seconds) {
    setSecondsLeft(from);
    setRound({ seconds: from });
  }
  return [secondsLeft, restart];
}
